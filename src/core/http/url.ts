type Value = string | number | boolean;

// What the platform sent may be null against its type.
const encode = (value?: Value | readonly Value[] | null) =>
  value && typeof value === 'object' ? value.map(encodeURIComponent).join(',') : encodeURIComponent(value ?? '');

/** A path or query with values in it, each encoded: url`/inquiries/${id}/detail`. A list's values are joined by ",". */
export const url = (texts: TemplateStringsArray, ...values: (Value | readonly Value[])[]) =>
  texts.reduce((path, text, index) => `${path}${encode(values[index - 1])}${text}`);

/** Whether a path has "." or ".." for an id. They lead to another path, and no encoding keeps servers from following. */
export const leadsElsewhere = (path: string) => /^[^?#]*\/(?:\.|%(?:25)*2e){1,2}(?:[/?#]|$)/i.test(path);
