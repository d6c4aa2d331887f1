import type { RouteParams } from '#/core/navigation/routeUri';

/** What a page is opened with from the start links; pages without an entry open without parameters. */
export const startParams: Partial<Record<string, RouteParams>> = {};
