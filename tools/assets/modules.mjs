/**
 * Builds the source text of the typed tables for pictures and icons. pictureModule gives each
 * picture an import and a getter in its group's record, with nameOf supplying the same identifier
 * to both; iconModule lists the glyphs by code point and derives the name type and table from that
 * list. Both return strings that begin with the notice below, and leave writing to the caller.
 */
const MADE = '// Made by `npm run assets`; change the drawings, not this file.\n';

/**
 * Hyphens can't stand in an identifier, and the directory keeps equal keys of two directories
 * apart: `car-parts` and `door` give `car_parts_door`.
 */
const nameOf = (directory, key) => `${directory.replaceAll('-', '_')}_${key}`;

/** A getter for each picture, so that a bundle loads a picture's module only when a screen reads it. */
export const pictureModule = (groups) => {
  const imports = groups.flatMap(({ directory, pictures }) =>
    pictures.map(
      ({ key, format }) => `import ${nameOf(directory, key)} from '#/assets/images/${directory}/${key}.${format}';`,
    ),
  );
  const records = groups.map(({ name, directory, pictures }) => {
    const getters = pictures.map(({ key }) => `  get ${key}() { return ${nameOf(directory, key)}; },`);
    return `export const ${name} = {\n${getters.join('\n')}\n};\n`;
  });
  return `${MADE}${imports.join('\n')}\n\n${records.join('\n')}`;
};

/**
 * A name such as `arrow-left` is no valid bare key and needs quotes.
 */
const quoted = (name) => (/^\w+$/.test(name) ? name : `'${name}'`);

export const iconModule = (glyphNames) => {
  const rows = Object.entries(glyphNames).map(([name, code]) => `  ${quoted(name)}: 0x${code.toString(16)},`);
  return `${MADE}
export const iconFontFamily = 'anticon';

export const IconGlyphMap = {
${rows.join('\n')}
} as const;

export type IconName = keyof typeof IconGlyphMap;

/** Callers name a glyph only through this table; each value is its own key. */
export const IconName = Object.fromEntries(Object.keys(IconGlyphMap).map((name) => [name, name])) as {
  readonly [Name in IconName]: Name;
};
`;
};
