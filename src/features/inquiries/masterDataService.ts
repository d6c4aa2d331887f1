import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

/** Exploded views. What comes is handed on unread. */
export const getBombPic = (vin: string, partNumbers: readonly string[]) =>
  Http.get<ApiResponse>(url`/maindata/bomb_pic?vin=${vin}&partsNum=${partNumbers}`);
