/**
 * Wraps the platform's timers with default delays, and lets callers clear a timer that may be null
 * or undefined without checking first.
 */
type TimerId = ReturnType<typeof setTimeout>;

export const Timer = {
  setTimeout: (action: () => void, milliseconds = 0): TimerId => setTimeout(action, milliseconds),
  setInterval: (action: () => void, milliseconds = 1000): TimerId => setInterval(action, milliseconds),
  clearTimeout: (id?: TimerId | null) => {
    if (id != null) clearTimeout(id);
  },
  clearInterval: (id?: TimerId | null) => {
    if (id != null) clearInterval(id);
  },
};
