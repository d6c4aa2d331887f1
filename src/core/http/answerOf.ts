import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import type { Reader } from '#/core/format/readers';
import type { ApiResponse } from './ApiResponse';
import { ErrorCode } from './ErrorCode';
import type { HttpFailure } from './HttpRequest';

/** The platform's answer with its data read. What can't be read is a failure, not a success without data. */
export const answerOf =
  <Data>(read: Reader<Data>) =>
  (answer: ApiResponse): ApiResponse<Data> => {
    if (!isPlainObject(answer)) throw new Error('No answer of the platform');
    const data = answer.data == null ? null : read(answer.data);
    if (data === undefined && answer.errorCode === ErrorCode.SUCCESS) throw new Error('Unreadable data');
    return { ...answer, data: data ?? null };
  };

/** The same for the requests that answer with the bare record. */
export const bareAnswerOf =
  <Body>(read: Reader<Body>) =>
  (answer: unknown): Body => {
    const body = read(answer);
    if (body === undefined) throw new Error('Unreadable answer');
    return body;
  };

/** The data of an answer that something else needs in order to go on; an answer that says no is a failure there. */
export const dataOf = <Data>({ errorCode, data, message }: ApiResponse<Data>): Data => {
  if (errorCode === ErrorCode.SUCCESS && data != null) return data;
  // The message of a success says nothing of what is missing.
  const refusal = errorCode === ErrorCode.SUCCESS ? undefined : (message ?? undefined);
  const failure: HttpFailure = { code: errorCode, refusal };
  throw failure;
};

/** What the platform would say, where something else tells what came of a request. */
export const successOf = <Data>(data: Data): ApiResponse<Data> => ({ errorCode: ErrorCode.SUCCESS, data, message: '' });

/** For a request that the user waits for: a success that brings nothing must not end in silence. */
export const needsData = <Data>(answer: ApiResponse<Data>) => {
  if (answer.errorCode === ErrorCode.SUCCESS && !answer.data) throw new Error('A success without data');
  return answer;
};

/** A bare record has no code of its own: an answer without what the record always has is a refusal. */
export const bareWith =
  <Body extends object>(field: keyof Body) =>
  (answer: Body): Body => {
    if (answer?.[field] != null) return answer;
    const { errorCode, message } = (answer ?? {}) as Partial<ApiResponse>;
    const failure: HttpFailure = { code: errorCode, refusal: message ?? undefined };
    throw failure;
  };
