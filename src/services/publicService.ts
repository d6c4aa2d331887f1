/*
 * Fetches a policy's address and the app's shared configuration, and passes both answers through
 * readers, so callers receive plain records.
 */
import { record, text } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

const documentConfig = record({ zizavPointAgreements: record({ website: text, privacy: text }) });

/** `templateUrl` is the address of the policy's page. */
export const getPrivacyPolicy = (type: string) =>
  Http.get<ApiResponse>(url`/public/presale/policy?type=${type}`).then(answerOf(record({ templateUrl: text })));
/**
 * An empty key makes the `&&` yield '', so the path has no query and asks for the whole
 * configuration; 'zizavPointInfo' appends `?key=zizavPointInfo`.
 */
export const getApolloCommonConfig = (key = '') =>
  Http.get<ApiResponse>(`/public/app/document_config${key && url`?key=${key}`}`).then(answerOf(documentConfig));
