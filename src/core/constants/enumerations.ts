import { keyMirror } from './keyMirror';

/** The kind of device, as the platform is told it. */
export const PlatformType = keyMirror('ANDROID', 'IOS');

export const InquiryState = keyMirror(
  'QUOTE',
  'UNQUOTE',
  'DECODE',
  'DRAFT',
  'IS_CLOSED',
  'ABATE',
  'RETURNED',
  'EXPIRED',
);

export const InquiryStateText: Record<keyof typeof InquiryState, string> = {
  QUOTE: '已报价',
  UNQUOTE: '报价中',
  DECODE: '译码中',
  DRAFT: '草稿',
  IS_CLOSED: '已关闭',
  ABATE: '已过期',
  RETURNED: '已退回',
  EXPIRED: '已过期',
};

export const IMediaType = { IMAGE: 'image', VIDEO: 'video' } as const;
export const UserRole = keyMirror('COMPANY_ADMIN', 'COMPANY_STAFF');
export const ProductType = keyMirror('FINISHED_GOODS', 'DISPATCH_GOODS');
export const QuoteSource = keyMirror('MANUALLY', 'AUTO');
/** Which pictures a needed part asks for, or what one shows. */
export const PictureType = keyMirror('OLD_PART_PICTURE', 'PART_NUM_PICTURE', 'ALL');
export const QualityLevel = keyMirror('HIGH_QUALITY', 'NORMAL_QUALITY');
