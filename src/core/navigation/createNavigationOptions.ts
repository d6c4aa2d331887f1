/** What a screen's title function gives for a fixed title. */
export const createNavigationOptions = (title: string, _navigation?: unknown) => title;
