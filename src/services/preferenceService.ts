import { asSent, listOf, or, record } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

/** A flag or text that the platform keeps for the user; `name` says what it is for. */
export type PreferenceEntry = { key: string; name: string; value: string };

/** A key is set when its list is not empty. */
export const getPerferences = (key: string) =>
  Http.get<ApiResponse>(url`/perferences?key=${key}`).then(answerOf(record({ perferences: or(listOf(asSent), []) })));
export const createPerferences = (entry: PreferenceEntry) => Http.post<ApiResponse>('/perferences', entry);
