import { createRouter, type Routes } from './routing';

/** One platform with a state of its own, made anew for each browser session and each test. */
export const createPlatform = () => {
  const routes: Routes = {};
  return { answer: createRouter(routes) };
};

export type Platform = ReturnType<typeof createPlatform>;
