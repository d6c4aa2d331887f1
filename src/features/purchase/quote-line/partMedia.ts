import type { MediaItem } from '#/core/host/modules';
import type { PurchaseQuoteLine } from '#/features/order-services/purchase-needs/purchaseRecords';

const toMedia: Partial<
  Record<string, (info: PurchaseQuoteLine['imageAndDescInfos'][number]) => MediaItem & { url: string }>
> = {
  PICTURE: ({ resourceValue = '' }) => ({ type: 'image', url: resourceValue }),
  VIDEO: ({ resourceValue = '', photoDescription = '', transcodeStatus }) => ({
    type: 'video',
    url: resourceValue,
    thumbUrl: photoDescription,
    transcodeStatus,
  }),
  PICTURE_FOR_3D: ({ resourceValue = '', photoDescription = '' }) => ({
    type: '3dimage',
    url: photoDescription,
    resourceValue,
  }),
};

/** What there is to see of an offered part, as the host's viewer takes it. */
export const mediaOf = ({ aeRemarkImageUri, imageAndDescInfos }: PurchaseQuoteLine): MediaItem[] => [
  ...aeRemarkImageUri.map((url) => ({ type: 'image' as const, url })),
  ...imageAndDescInfos.flatMap((info) => toMedia[info.resourceType ?? '']?.(info) ?? []),
];

/** What is said of an offered part, by its supplier and by the platform. */
export const remarkOf = ({ aeRemark, remark, unsaleableRemark, exceptionWarningDescription }: PurchaseQuoteLine) =>
  [aeRemark, remark, unsaleableRemark, exceptionWarningDescription]
    .filter(Boolean)
    .map((text, index) => `${index + 1}.${text}`)
    .join('\n');
