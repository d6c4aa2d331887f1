/** The one of the platform's reasons that the user puts into words. */
export const OTHER = '其他';

export type Reason = {
  /** The chosen one; none at first. */
  chosen?: string;
  /** The user's own words, which stay when another reason is chosen. */
  words: string;
};

/** What is sent; nothing as long as the reason is not given. */
export const reasonText = ({ chosen, words }: Reason) => {
  if (chosen !== OTHER) return chosen;
  return words ? `${OTHER}（${words}）` : undefined;
};
