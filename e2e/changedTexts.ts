import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from 'playwright-core';

/** The texts of all that is redrawn on a page while something is done. */
export const changedTexts = async (page: Page, act: () => Promise<void>) => {
  // By then what lies below the window is drawn too.
  await sleep(1000);
  await page.evaluate(() => {
    const changed = new Set<Node>();
    Object.assign(window, { changed });
    new MutationObserver((records) => {
      for (const { target } of records) changed.add(target);
    }).observe(document.body, { subtree: true, childList: true, characterData: true, attributes: true });
  });
  await act();
  return page.evaluate(() =>
    [...(window as unknown as { changed: Set<Node> }).changed].map((node) => node.textContent),
  );
};
