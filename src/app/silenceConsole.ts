import { ELevels } from '#/core/host/Logger';

/** A running app writes nothing to the console; the host's log is the way out. */
export const silenceConsole = (target: object = console) => {
  const silent = () => undefined;
  for (const level of [...Object.keys(ELevels), 'assert']) Object.assign(target, { [level]: silent });
};
