import { host } from './modules';

/** Lines for the host's log, which is kept in a running app too. Nothing secret belongs here. */
export const NativeLog = {
  info: (text: string) => host.ECLog?.info(text),
  error: (text: string) => host.ECLog?.error(text),
};
