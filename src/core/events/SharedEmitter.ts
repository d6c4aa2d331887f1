import { host } from '#/core/host/modules';

/** Events to the host's own pages. */
export const SharedEmitter = {
  emit: (name: string, payload?: unknown) => host.SharedEmitter?.emit(name, payload),
};
