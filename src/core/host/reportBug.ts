import { Logger } from './Logger';
import { NativeLog } from './NativeLog';

const reported = new WeakSet<Error>();

/** Where it happened, without the first lines: a message may quote what a user typed or what the platform sent. */
const placeOf = ({ stack = '' }: Error) =>
  stack.split('\n').filter((line) => /^\s*at |@/.test(line) && !line.includes('Error:'));

/**
 * Tells the host's log where a fault in this app was, once; what it says is only for those who work on the app. Failed
 * requests and refusals are no faults: they come as plain records, never as an `Error`.
 */
export const reportBug = (failure: unknown, moreStack = '') => {
  if (!(failure instanceof Error) || reported.has(failure)) return;
  reported.add(failure);
  Logger.error(failure.message, failure);
  NativeLog.error([failure.name, ...placeOf(failure), ...moreStack.split('\n')].slice(0, 20).join('\n'));
};
