/** What the host tells of every page, its own too. */
export const LifecycleEventName = {
  NAVIGATION_APPEAR: 'navigation_appear',
  NAVIGATION_DISAPPEAR: 'navigation_disappear',
  NAVIGATION_DESTROY: 'navigation_destroy',
  NAVIGATION_DID_APPEAR: 'navigation_did_appear',
} as const;
