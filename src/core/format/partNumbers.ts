/** Typed part numbers: one "，" between two of them, no empty entries, no empty lines. */
export const handleInputValue = (text: string) =>
  text
    .replace(/[^A-Za-z0-9\s,，-]/g, '')
    .replace(/\r/g, '\n')
    .replace(/[,，]+/g, '，')
    .replace(/(^|\n)[，\n]+/g, '$1');
