/*
 * Keeps the user's flags in memory: each POST appends an entry, and a GET returns those with the
 * asked key, oldest first.
 */
import type { PreferenceEntry } from '#/services/preferenceService';
import { ok, type Routes } from '../routing';

/** The user's own flags. */
export const preferenceRoutes = (): Routes => {
  const entries: PreferenceEntry[] = [];
  return {
    'GET /perferences': ({ query }) => ok({ perferences: entries.filter(({ key }) => key === query.key) }),
    'POST /perferences': ({ body }) => {
      entries.push(body as PreferenceEntry);
      return ok();
    },
  };
};
