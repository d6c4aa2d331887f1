/*
 * Sends a single GET without parameters to the current-user address.
 */
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';

export const getCurrentUser = () => Http.get<ApiResponse>('/users/_current');
