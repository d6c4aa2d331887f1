/*
 * Builds a console writer for each level, which prints its label in that level's colour and passes
 * the other values on as they are.
 */
import { keyMirror } from '#/core/constants/keyMirror';

export const ELevels = keyMirror('debug', 'log', 'info', 'warn', 'error', 'group', 'groupEnd');
export type Level = keyof typeof ELevels;

const colors: Record<Level, string> = {
  debug: 'grey',
  log: 'black',
  info: 'blue',
  warn: 'purple',
  error: 'red',
  group: '#3df',
  groupEnd: '#3df',
};

const writer =
  (level: Level) =>
  (label: string, ...values: unknown[]) => {
    // The console reads `%c` as "style what follows with the next argument", so the colour must
    // come directly after the label.
    console[level]?.(`%c${label}`, `color: ${colors[level]}`, ...values);
  };

export const Logger = {
  debug: writer('debug'),
  log: writer('log'),
  info: writer('info'),
  warn: writer('warn'),
  error: writer('error'),
  group: writer('group'),
  groupEnd: writer('groupEnd'),
};
