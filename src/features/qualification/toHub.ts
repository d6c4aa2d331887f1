import { navigateToGarageTabs } from '#/core/navigation/hostTabs';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { ExtraRouteNames } from '#/core/navigation/routeNames';

/** Leads whoever has submitted something past the pages on which they did. */
export const toHub = async ({
  getLastestStackIndex,
  backToRouter,
}: Pick<NavigationProp, 'getLastestStackIndex' | 'backToRouter'>) => {
  const hub = await getLastestStackIndex(ExtraRouteNames.QualificationList);
  if (hub > -1) backToRouter(ExtraRouteNames.QualificationList);
  else navigateToGarageTabs();
};
