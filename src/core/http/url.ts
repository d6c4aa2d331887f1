type Value = string | number | boolean;

/** A path or query with values in it, each encoded: url`/inquiries/${id}/detail`. */
export const url = (texts: TemplateStringsArray, ...values: Value[]) =>
  texts.reduce((path, text, index) => `${path}${encodeURIComponent(values[index - 1] ?? '')}${text}`);
