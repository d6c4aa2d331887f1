import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import type { Reader } from '#/core/format/readers';
import type { ApiResponse } from './ApiResponse';
import { ErrorCode } from './ErrorCode';

/** The platform's answer with its data read. What can't be read is a failure, not a success without data. */
export const answerOf =
  <Data>(read: Reader<Data>) =>
  (answer: ApiResponse): ApiResponse<Data> => {
    if (!isPlainObject(answer)) throw new Error('No answer of the platform');
    const data = answer.data == null ? null : read(answer.data);
    if (data === undefined && answer.errorCode === ErrorCode.SUCCESS) throw new Error('Unreadable data');
    return { ...answer, data: data ?? null };
  };

/** For a request that the user waits for: a success that brings nothing must not end in silence. */
export const needsData = <Data>(answer: ApiResponse<Data>) => {
  if (answer.errorCode === ErrorCode.SUCCESS && !answer.data) throw new Error('A success without data');
  return answer;
};
