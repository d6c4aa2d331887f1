type Gate = {
  /** What the field holds. */
  value?: string | undefined;
  /** Which texts may be typed. */
  validationRegex?: RegExp | undefined;
  isDecimal?: boolean;
};

/** Whether a field takes a changed text. Nothing and what is shorter than before always pass: they are on the way out. */
export const isAccepted = (text: string, { value = '', validationRegex, isDecimal = false }: Gate) =>
  !text ||
  !validationRegex ||
  // The first key of a decimal without its zero.
  (isDecimal && text === '.') ||
  text.length < value.length ||
  validationRegex.test(text);
