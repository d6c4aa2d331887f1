/** An answer with what the user is told in place of a plain success. */
export type WithWord<Answer> = Answer & { word?: string };

/** For a change that came after its request had been carried out: it can't follow, and must not seem to have arrived. */
export const tooLate = <Answer>({ answer }: { answer: Answer }, word: string): WithWord<Answer> => ({
  ...answer,
  word,
});
