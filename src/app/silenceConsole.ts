import { ELevels } from '#/core/host/Logger';

const everything = [...Object.keys(ELevels), 'assert'];

/** A running app writes nothing to the console; the host's log is the way out. */
export const silenceConsole = (target: object = console, levels = everything) => {
  for (const level of levels) Object.assign(target, { [level]: () => undefined });
};
