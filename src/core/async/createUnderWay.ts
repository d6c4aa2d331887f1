import { createShared } from './createShared';

/** What is being changed, whichever page has begun it: a page can be left meanwhile, and opened again. */
export const createUnderWay = () => {
  const changes = new Map<string, Promise<unknown>>();
  const subjects = createShared<string[]>([]);
  const show = () => subjects.set([...changes.keys()]);
  return {
    subjects,
    /** Ends with the change of a subject; absent while nobody changes it. */
    of: (subject: string) => changes.get(subject),
    follow: async <Result>(subject: string, change: Promise<Result>) => {
      changes.set(subject, change);
      show();
      try {
        return await change;
      } finally {
        changes.delete(subject);
        show();
      }
    },
  };
};
