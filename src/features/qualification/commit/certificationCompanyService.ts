import { record, text } from '#/core/format/readers';
import { bareAnswerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { REPLACE_URL_V1 } from '#/core/http/requests';
import { url } from '#/core/http/url';

const company = record({ customerManagerName: text, customerManagerId: text });

export const getCompanyById = (id: string) =>
  Http.get(REPLACE_URL_V1 + url`/companies/${id}`).then(bareAnswerOf(company));
