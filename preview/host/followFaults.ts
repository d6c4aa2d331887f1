/** Brings what was thrown into the preview's log, message and all. What a page has caught comes by the console. */
export const followFaults = (write: (text: string) => void) => {
  const written = new WeakSet<object>();
  const follow = (fault: unknown) => {
    if (!(fault instanceof Error)) {
      write(JSON.stringify(fault));
    } else if (!written.has(fault)) {
      written.add(fault);
      write(fault.stack ?? fault.message);
    }
  };
  const { error } = console;
  console.error = (...values: unknown[]) => {
    error(...values);
    for (const value of values) if (value instanceof Error) follow(value);
  };
  window.addEventListener('error', (event) => follow(event.error));
  window.addEventListener('unhandledrejection', ({ reason }) => follow(reason));
};
