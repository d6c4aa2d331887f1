/*
 * Shows the host's brief messages; without its toast module a call does nothing.
 */
import { host } from './modules';

/**
 * In seconds, unlike JavaScript's timers.
 */
const DURATION = 1.5;

export const Toast = {
  info: (text: string, seconds = DURATION) => host.ECToast?.info(text, seconds),
  success: (text: string, seconds = DURATION) => host.ECToast?.success(text, seconds),
  fail: (text: string, seconds = DURATION) => host.ECToast?.fail(text, seconds),
};
