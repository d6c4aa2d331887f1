import { createLine } from './createLine';

/** `createLine` for each subject apart: a step waits only for those of its own. A line that has ended is forgotten. */
export const lineOfEach = <Subject>() => {
  const lines = new Map<Subject, ReturnType<typeof createLine>>();
  return <Result>(subject: Subject, step: () => Promise<Result>): Promise<Result> => {
    const line = lines.get(subject) ?? createLine();
    lines.set(subject, line);
    return line.follow(step).finally(() => {
      if (!line.isBusy()) lines.delete(subject);
    });
  };
};
