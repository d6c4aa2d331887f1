// Finds colours that stand as a value where the palette has a name for them.
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { runnerImport } from 'vite';
import { root } from './machine.mjs';
import { sourcesIn } from './sources.mjs';

// React Native's own reading of a colour, however it is written.
const require = createRequire(createRequire(import.meta.url).resolve('react-native/package.json'));
const toNumber = require('@react-native/normalize-colors');

const { module: palette } = await runnerImport(path.join(root, 'src/theme/palette.ts'), { configFile: false });

/** The palette's names for a colour, one of each group. */
const namesOf = (colour) => {
  const number = toNumber(colour);
  const isIt = (value) => number !== null && toNumber(value) === number;
  return Object.entries(palette).flatMap(([group, values]) => {
    if (typeof values === 'string') return isIt(values) ? group : [];
    const name = Object.keys(values).find((key) => [values[key]].flat().some(isIt));
    return name ? `${group}.${name}` : [];
  });
};

/** As numbers, and by name where a colour is asked for. What is transparent has none. */
const colours = /#[\da-f]{3,8}\b|rgba?\([^)]*\)|(?<=color\w*[:=] ?["'])(?!transparent)[a-z]+/gi;

// What stands below the theme can't use it.
const complaints = sourcesIn('src/app', 'src/features', 'src/ui', 'src/uncalled').flatMap((file) =>
  readFileSync(path.join(root, file), 'utf8')
    .split('\n')
    .flatMap((line, index) =>
      (line.match(colours) ?? []).flatMap((colour) => {
        const names = namesOf(colour);
        return names.length > 0 ? `${file}:${index + 1}: ${colour} is in the palette: ${names.join(', ')}` : [];
      }),
    ),
);
console.log(complaints.join('\n'));
process.exit(complaints.length > 0 ? 1 : 0);
