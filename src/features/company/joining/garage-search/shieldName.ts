export const MASK = '*';

/** A name with one of its letters hidden, the last but one of a long name. */
export const shieldName = (text = '', isPhone = false) => {
  if (isPhone) return text.length === 11 ? `${text.slice(0, 3)}****${text.slice(-4)}` : text;
  const letters = [...text];
  if (letters.length < 2) return text + MASK;
  letters[letters.length > 3 ? letters.length - 2 : 1] = MASK;
  return letters.join('');
};
