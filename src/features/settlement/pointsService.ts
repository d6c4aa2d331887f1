import { keyMirror } from '#/core/constants/keyMirror';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';

export const EPointBindType = keyMirror('AUTO', 'MANUAL');

/** Opens an account for the buyer at the parts maker's own points platform. */
export const bindZizavAccount = (operatorType: keyof typeof EPointBindType) =>
  Http.post<ApiResponse>('/zizav/bind_account_new', { operatorType });
