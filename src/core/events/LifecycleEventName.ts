/** What the host tells of every page, its own too. The payload's `moduleName` says which page it is. */
export const LifecycleEventName = {
  NAVIGATION_APPEAR: 'navigation_appear',
  NAVIGATION_DISAPPEAR: 'navigation_disappear',
  NAVIGATION_DESTROY: 'navigation_destroy',
  NAVIGATION_DID_APPEAR: 'navigation_did_appear',
} as const;

export type LifecycleEvent = { moduleName: string };
