import { keyMirror } from '#/core/constants/keyMirror';

export const AfterSalePolicyKey = keyMirror(
  'FreeShippingPolicy',
  'VelkQualityAssurePolicy',
  'InstallAssurePolicy',
  'QualityAssurePolicy',
  'ReturnAndChangePolicy',
  'ReturnWithoutReasonPolicy',
  'TechnicalSupportPolicy',
  'CompensationPolicy',
  'LongAssurePolicy',
  'ZorerevQualityAssurePolicy',
  'ZorerevInstallAssurePolicy',
);

/** Services that users are not told about. */
export const AterSalePolicyOtherKey = { ZUBS: 'ZUBS0001', YUN: 'YUN0004' } as const;

/** What a label of a product speaks of. */
export const LabelType = { QUALITY: '1', CHANNEL: '2', BRAND: '3', SUPPLIER: '4', CERTIFICATION: '5' } as const;

export const ChannelDescriptions = {
  CHANNEL_FACTORY: '汇集厂家授权、4S直供的商家，原厂品质配件，质量和渠道双一流',
  CHANNEL_STRICT: '原厂品质配件，商家优质、货源靠谱',
  CHANNEL_PREFERRED: '价格、质量都想要？这里汇集国际知名品牌，价格优惠，货源有保障',
  CHANNEL_CONCESSIONAL: '8年老车能用就行？车主要性价比？不熟品牌不敢选？您在这里放心购',
} as const;

export const isShowChannel = (code?: string): code is keyof typeof ChannelDescriptions =>
  code !== undefined && Object.hasOwn(ChannelDescriptions, code);

export const getChannelDesc = (code?: string) => (isShowChannel(code) ? ChannelDescriptions[code] : undefined);

/** The id in the query of a detail link, which is a record written as JSON. */
export const getIdFromUrl = (link?: string): unknown => {
  const [, query = ''] = link?.split('=') ?? [];
  try {
    // Cut before it is decoded: a "=" within the record is still escaped there.
    return JSON.parse(decodeURIComponent(query))?.id;
  } catch {
    return undefined;
  }
};
