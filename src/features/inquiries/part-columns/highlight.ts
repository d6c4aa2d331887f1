import { createShared, type Shared, useShared } from '#/core/async/createShared';

/**
 * The part that the index highlights. It changes while the cards are scrolled, so it is no state of the index: only the
 * lines that it concerns are drawn again.
 */
export const createHighlight = () => createShared(0);

export type Highlight = Shared<number>;

/** Whether a part is the highlighted one. */
export const useIsHighlighted = (highlight: Highlight, part?: number) =>
  useShared(highlight, (highlighted) => highlighted === part);
