import { Timer } from '#/core/async/Timer';
import { hostModule, type MapPosition } from './modules';

const PATIENCE = 10_000;

export const Location = {
  /** Where the phone is. The question for permission may stay unanswered, so it gives up after a while. */
  requestLocation: () =>
    new Promise<MapPosition | null>((resolve, reject) => {
      const timer = Timer.setTimeout(() => reject(new Error('No position in time')), PATIENCE);
      const request = async () => hostModule('ECLocation').requestMapLocation();
      request()
        .then(resolve, reject)
        .finally(() => Timer.clearTimeout(timer));
    }),
};
