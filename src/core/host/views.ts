import { UIManager } from 'react-native';

/** The views that the host draws within the app's pages. */
export type HostView = 'ECServiceLabelView' | 'ECSuitDetailView' | 'RnWebView';

/**
 * Whether this host has the view. One that it lacks must not be drawn: the whole page would fail with it.
 *
 * Assumed: React Native tells so as well of views that were made for its old architecture. Labels that are missing on a
 * host that has their view would prove it wrong.
 */
export const hasView = (name: HostView) => UIManager.hasViewManagerConfig(name);
