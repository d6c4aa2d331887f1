import { onDeviceEvent } from '#/core/events/deviceEvents';

export type OpenPage = { routeName: string; isOpen: boolean };

const pages: OpenPage[] = [];
let appeared: string | undefined;

/** Starts following which page the host shows. */
export const followPages = () =>
  onDeviceEvent<{ moduleName?: string } | undefined>('navigation_appear', (page) => {
    appeared = page?.moduleName;
  });

/** Enters a page for as long as it is open; gives the way to take it out again. */
export const enterPage = (page: OpenPage) => {
  page.isOpen = true;
  pages.push(page);
  return () => {
    page.isOpen = false;
    pages.splice(pages.indexOf(page), 1);
  };
};

/** Whether the user sees this page: the host shows its route, and no newer page of the same route is open. */
export const isInFront = (page: OpenPage) =>
  page.isOpen &&
  (appeared === undefined || appeared === page.routeName) &&
  pages.findLast(({ routeName }) => routeName === page.routeName) === page;
