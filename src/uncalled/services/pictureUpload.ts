/*
 * Uploads images from bare device paths by shaping the path for the platform and delegating to the
 * shared supplement upload.
 */
import { isIOS } from '#/core/device/platform';
import { WATERMARK } from '#/core/format/pictureUrls';
import { type LocalFile, uploadSupplementImage } from '#/services/pictureUpload';
import type { BusinessType } from '#/services/uploadPolicy';

const atPath = (path: string): LocalFile => ({ uri: isIOS() ? `file://${path}` : path });

export const uploadBatteryImage = (businessType: BusinessType, path: string) =>
  uploadSupplementImage(businessType, atPath(path));

/**
 * Waits for the upload, then appends the watermark query to its result. The question mark is added
 * unconditionally, so this relies on a result without a query. A failed upload rejects before any
 * address is built.
 */
export const uploadVinImage = async (businessType: BusinessType, path: string) =>
  `${await uploadBatteryImage(businessType, path)}?${WATERMARK}`;
