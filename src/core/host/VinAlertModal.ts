import { host } from './modules';

/** The host's own alert about a VIN that it can't work with. */
export const VinAlertModal = { show: () => host.ECVINAlertModal?.show() };
