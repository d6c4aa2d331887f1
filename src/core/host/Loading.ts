import { host } from './modules';

/** The host's one overlay. It keeps no count: a single `hide` closes it, whoever showed it. */
export const Loading = {
  show: () => host.ECLoading?.show(),
  hide: () => host.ECLoading?.hide(),
};
