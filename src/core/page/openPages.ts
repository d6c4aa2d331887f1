import { onDeviceEvent } from '#/core/events/deviceEvents';
import { LifecycleEventName } from '#/core/events/LifecycleEventName';

export type OpenPage = { routeName: string; isOpen: boolean };

const pages: OpenPage[] = [];
let appeared: string | undefined;

/** Starts following which page the host shows. */
export const followPages = () =>
  onDeviceEvent(LifecycleEventName.NAVIGATION_APPEAR, (page) => {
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

/** Whether the host means this page when it names its route: no newer page of the same route is open. */
export const isNamedBy = (page: OpenPage, moduleName?: string) =>
  pages.findLast(({ routeName }) => routeName === moduleName) === page;

/** Whether the user sees this page. */
export const isInFront = (page: OpenPage) =>
  page.isOpen && (appeared === undefined || appeared === page.routeName) && isNamedBy(page, page.routeName);
