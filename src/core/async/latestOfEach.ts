import { latestOnly } from './latestOnly';

/** `latestOnly` for each subject apart: what is asked for one doesn't overtake what is asked for another. */
export const latestOfEach = <Subject, Arguments extends unknown[], Answer>(
  request: (...args: Arguments) => Promise<Answer>,
) => {
  const requests = new Map<Subject, ReturnType<typeof latestOnly<Arguments, Answer>>>();
  return (subject: Subject, ...args: Arguments) => {
    const known = requests.get(subject) ?? latestOnly(request);
    requests.set(subject, known);
    return known(...args);
  };
};
