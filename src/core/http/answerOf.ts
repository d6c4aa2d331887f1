import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import type { Reader } from '#/core/format/readers';
import type { ApiResponse } from './ApiResponse';
import { ErrorCode } from './ErrorCode';
import { nothingCame, refusalOf } from './refusals';

/**
 * The platform's answer with its data read. What can't be read is a failure, not a success without data. `none` stands for
 * the nothing that a success may bring when there is none of what it was asked for.
 */
export const answerOf =
  <Data>(read: Reader<Data>, none: NoInfer<Data> | null = null) =>
  (answer: ApiResponse): ApiResponse<Data> => {
    if (!isPlainObject(answer)) throw new Error('No answer of the platform');
    if (answer.errorCode !== ErrorCode.SUCCESS) return { ...answer, data: read(answer.data) ?? null };
    const data = answer.data == null ? none : read(answer.data);
    if (data === undefined) throw new Error('Unreadable data');
    return { ...answer, data };
  };

/** The same for the requests that answer with the bare record. A no may come in an envelope: the end of a session does. */
export const bareAnswerOf =
  <Body>(read: Reader<Body>) =>
  (answer: unknown): Body => {
    const envelope = (answer ?? {}) as Partial<ApiResponse>;
    if (Number(envelope.errorCode) > 0) throw refusalOf(envelope);
    const body = read(answer);
    if (body === undefined) throw new Error('Unreadable answer');
    return body;
  };

/**
 * The data of an answer that something else needs in order to go on; an answer that says no is a failure there. Who looks for
 * one row among all gives `none`: an empty list may come as nothing.
 */
export const dataOf = <Data>(answer: ApiResponse<Data>, none?: NoInfer<Data>): Data => {
  if (answer.errorCode !== ErrorCode.SUCCESS) throw refusalOf(answer);
  const data = answer.data ?? none;
  if (data == null) throw nothingCame;
  return data;
};

/** The same for a page of a list, where also a success that brings nothing may have a message to tell. */
export const pageOf = <Data>(answer: ApiResponse<Data>): Data => {
  if (answer.errorCode === ErrorCode.SUCCESS && answer.data) return answer.data;
  throw refusalOf(answer);
};

/** What the platform would say, where something else tells what came of a request. */
export const successOf = <Data>(data: Data): ApiResponse<Data> => ({ errorCode: ErrorCode.SUCCESS, data, message: '' });

/** For a request that the user waits for: a success that brings nothing must not end in silence. */
export const needsData = <Data>(answer: ApiResponse<Data>) => {
  if (answer.errorCode === ErrorCode.SUCCESS && !answer.data) throw refusalOf(answer);
  return answer;
};

/** A bare record has no code of its own: an answer without what the record always has is a refusal. */
export const bareWith =
  <Name extends string>(field: Name) =>
  <Body extends Partial<Record<Name, unknown>>>(answer: Body) => {
    if (answer?.[field] != null) return answer as Body & Record<Name, NonNullable<Body[Name]>>;
    throw refusalOf((answer ?? {}) as Partial<ApiResponse>);
  };
