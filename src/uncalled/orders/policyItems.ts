/*
 * Turns the policies of a product into entries ready to draw, with title, description, icon,
 * colour and picture. Each policy key is looked up in a table of functions, which receive the
 * policy and a test for other keys in the same list. The result is laid over the policy, and
 * unknown keys pass through. Apart from that, isShowReturn tells from an order's status ids
 * whether any is other than closed; without ids it is false.
 */
import { EnvConfig } from '#/core/host/EnvConfig';
import type { IconGlyphMap } from '#/theme/icons';
import { transformWarrantyTime } from './policyKeys';

// How a garage reads the policies of a product. No page draws them yet.

type Policy = { key?: string; value?: unknown; content?: string | null };
type Display = {
  desc: string;
  icon: keyof typeof IconGlyphMap;
  color: string;
  title: string;
  display?: boolean;
  imageUrl: string;
};
/**
 * The display fields replace those of the same name in the entry's type, as the spread in
 * convertAfterSaleData does with values.
 */
export type AfterSaleDisplayItem<Entry> = Omit<Entry, keyof Display> & Display;

const textOf = (value: unknown) => (value == null ? '' : String(value));

export const getVelkAssurePolicyValue = (value?: unknown) => transformWarrantyTime(textOf(value));
export const getReturnAndChangePolicyValue = (value?: unknown) => textOf(value);

/**
 * Without a configured store the address starts at /assets.
 */
const pictureOf = (file: string) => `${EnvConfig.pictureStore ?? ''}/assets/aftersale_policy/${file}`;

type Look = (policy: Policy, has: (key: string) => boolean) => Display;

/**
 * A non-empty content wins in the description, while the title uses the period. With the value
 * '6M' and no content the texts read 该配件提供6个月质保服务 and 质保6个月.
 */
const warranty =
  (color: string, key: string, picture: string): Look =>
  ({ value, content }, has) => ({
    desc: `该配件提供${content || getVelkAssurePolicyValue(value)}质保服务`,
    icon: 'velk-warranty',
    color,
    title: `质保${getVelkAssurePolicyValue(value)}`,
    display: has(key),
    imageUrl: pictureOf(picture),
  });
/**
 * Used under two keys, yet display asks for VelkQualityAssurePolicy in both cases.
 */
const platformWarranty = warranty('#fb575f', 'VelkQualityAssurePolicy', 'velk_quality_guarantee.png');

const returning: Look = ({ value }) => ({
  desc: '未使用且不影响二次销售。需将配件的外包装、内带附件、保修卡、说明书、发票等随同配件一起退回，如漏缺上述包装及文件，无法办理退货',
  icon: 'return-goods',
  color: '#14c0a0',
  title: getReturnAndChangePolicyValue(value),
  display: true,
  imageUrl: pictureOf('sales_return.png'),
});

const installing: Look = () => ({
  desc: '非特殊人为因素，供应商承诺指定商品安装后正常使用',
  icon: 'pack-car',
  color: '#14c0a0',
  title: '保装车',
  display: true,
  imageUrl: pictureOf('install.png'),
});

const looks: Record<string, Look> = {
  VelkQualityAssurePolicy: platformWarranty,
  ZorerevQualityAssurePolicy: platformWarranty,
  QualityAssurePolicy: warranty('#0eabed', 'QualityAssurePolicy', 'store_quality_guarantee.png'),
  // The value is put into the title as it is, without turning a period such as '2Y' into months.
  LongAssurePolicy: ({ value }) => ({
    desc: '栩岚平台为维修厂提供的质保服务， 质保时间长于线下同类产品',
    icon: 'velk-warranty',
    color: '#0eabed',
    title: `超长${textOf(value)}`,
    display: true,
    imageUrl: pictureOf('long_assure.png'),
  }),
  ReturnAndChangePolicy: returning,
  ReturnWithoutReasonPolicy: returning,
  TechnicalSupportPolicy: () => ({
    desc: '对所售商品在安装过程中产生的问题提供必要的支持服务',
    icon: 'tech-support',
    color: '#14c0a0',
    title: '技术支持',
    display: true,
    imageUrl: pictureOf('technology.png'),
  }),
  InstallAssurePolicy: installing,
  ZorerevInstallAssurePolicy: installing,
  CompensationPolicy: ({ value }) => {
    // The text '3' gives 假一赔三; other values give 假一赔十. The description repeats this title.
    const title = `假一赔${value === '3' ? '三' : '十'}`;
    return {
      desc: `栩岚平台商家销售的原厂/品牌类配件，均为原装正厂（带原厂包装或原厂标识的商品），如发现仿冒/伪造，买家可申请“${title}”`,
      icon: 'compensation',
      color: '#14c0a0',
      title,
      display: true,
      imageUrl: pictureOf('compensate.png'),
    };
  },
  // No display is set, so one that the policy already carries survives the spread.
  FreeShippingPolicy: () => ({
    desc: '商家根据配件数量、金额、运输区域及不同销售策略等，来确定是否承担指定配件邮寄到买家指定地址的物流及包装费用',
    icon: 'free-post',
    color: '#ff565e',
    title: '包邮',
    imageUrl: pictureOf('free_postage.png?version=1'),
  }),
};

/** What is not known stays as it is. */
export const convertAfterSaleData = <Entry extends Policy>(policies: Entry[]) => {
  // Looks through the whole list, since a look may depend on policies other than its own.
  const has = (wanted: string) => policies.some(({ key }) => key === wanted);
  return policies.map((policy): Entry | AfterSaleDisplayItem<Entry> => {
    const { key = '' } = policy;
    // The own-property check keeps a key such as 'toString' from finding a function that every
    // object inherits.
    const look = Object.hasOwn(looks, key) ? looks[key] : undefined;
    // The look comes last and overrides equal names. A new object is made, so the given policy
    // isn't changed.
    return look ? { ...policy, ...look(policy, has) } : policy;
  });
};

/** Whether a return of the order is still open. */
export const isShowReturn = (order?: { statusIds?: string[] | null } | null) =>
  order?.statusIds?.some((status) => status !== 'RETURN_CLOSED') ?? false;
