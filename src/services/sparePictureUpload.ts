import { isIOS } from '#/core/device/platform';
import { WATERMARK } from '#/core/format/pictureUrls';
import { type LocalFile, uploadSupplementImage } from './pictureUpload';
import type { BusinessType } from './uploadPolicy';

// Uploads that are agreed on and that no page makes yet: each moves to its live neighbour with its first caller.

const atPath = (path: string): LocalFile => ({ uri: isIOS() ? `file://${path}` : path });

export const uploadBatteryImage = (businessType: BusinessType, path: string) =>
  uploadSupplementImage(businessType, atPath(path));

export const uploadVinImage = async (businessType: BusinessType, path: string) =>
  `${await uploadBatteryImage(businessType, path)}?${WATERMARK}`;
