import { ELevels } from '#/core/host/Logger';

const everything = [...Object.keys(ELevels), 'assert'];

/** From here on nothing is written by the console, or by what writes to it. */
export const silence = (writer: object, levels = everything) => {
  for (const level of levels) Object.assign(writer, { [level]: () => undefined });
};
