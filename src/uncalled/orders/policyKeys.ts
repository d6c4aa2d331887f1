/*
 * Holds the names and small rules for working with after-sale policies and links. Warranty periods
 * are translated through the table of units, and a fixed list of keys both filters and orders a
 * product's policies. Independently of these, combineUrlParam rewrites the JSON record carried in
 * a link.
 */
import { keyMirror } from '#/core/constants/keyMirror';
import { asParams } from '#/core/navigation/routeUri';
import { AfterSalePolicyKey } from '#/features/orders/after-sale/policyKeys';

export const AterSaleLeftInfoKey = {
  QUALIT_YASSURE_POLICY: 'QualityAssurePolicy',
  VELK_QUALIT_YASSURE_POLICY: 'VelkQualityAssurePolicy',
  LONG_YASSURE_POLICY: 'LongAssurePolicy',
  Free_Shipping_Policy: 'FreeShippingPolicy',
  INSTALL_ASSURE_POLICY: 'InstallAssurePolicy',
  RETURN_AND_CHANGE_POLICY: 'ReturnAndChangePolicy',
  COMPENSATION_POLICY: 'CompensationPolicy',
  TECHNICAL_SUPPORT_POLICY: 'TechnicalSupportPolicy',
  RETURN_WITHOUT_REASON_POLICY: 'ReturnWithoutReasonPolicy',
  ZOREREV_QUALITY_ASSURE_POLICY: 'ZorerevQualityAssurePolicy',
} as const;

export const AterSaleLeftInfoCode = keyMirror(
  'PLATFORM_TECH_INSURANCE',
  'LOGISTICS_INSURANCE',
  'QUICK_COMPENSATION_GUARANTEE',
  'RETURN',
  'QA',
  'CONTINENTAL_ASSURE',
);

export const WarrantyTimeUnits = { D: '天', M: '个月', W: '周', Y: '年' } as const;

/**
 * Units are matched in upper case, so 'm' is none. A true answer also lets the unit index the
 * table.
 */
export const isDateString = (unit: string): unit is keyof typeof WarrantyTimeUnits =>
  Object.hasOwn(WarrantyTimeUnits, unit);

/** "6M" as "6个月"; years are told in months, and what is no period stays as it is. */
export const transformWarrantyTime = (period: string) => {
  // The last character is the unit and the rest the amount: '6M' splits into '6' and 'M'.
  const [amount, unit] = [period.slice(0, -1), period.slice(-1)];
  const count = Number(amount);
  // An empty amount needs its own check because Number('') is 0; otherwise 'M' alone would read as
  // 0个月.
  if (!amount.trim() || Number.isNaN(count) || !isDateString(unit)) return period;
  // '2Y' becomes 24个月 and '10D' becomes 10天.
  return unit === 'Y' ? `${count * 12}${WarrantyTimeUnits.M}` : `${count}${WarrantyTimeUnits[unit]}`;
};

/**
 * The order here is the order of the result, and a key missing here is dropped by
 * sortAfterSalePolicies.
 */
const inOrder = [
  AfterSalePolicyKey.ZorerevQualityAssurePolicy,
  AfterSalePolicyKey.VelkQualityAssurePolicy,
  AfterSalePolicyKey.QualityAssurePolicy,
  AfterSalePolicyKey.ZorerevInstallAssurePolicy,
  AfterSalePolicyKey.InstallAssurePolicy,
  AfterSalePolicyKey.TechnicalSupportPolicy,
  AfterSalePolicyKey.ReturnAndChangePolicy,
  AfterSalePolicyKey.CompensationPolicy,
];

/** The first policy of each kind that is about after-sale. */
export const sortAfterSalePolicies = <Policy extends { key?: string }>(policies: Policy[]) =>
  inOrder.flatMap((wanted) => policies.find(({ key }) => key === wanted) ?? []);

/** Lays members over the record in a link's query; throws when that is not JSON. */
export const combineUrlParam = (link: string, extra: object) => {
  const [address = '', search = ''] = link.split('?');
  const sent = search.split('&').find((member) => member.startsWith('query='));
  // A link without a record starts from an empty one.
  const query = asParams(JSON.parse(decodeURIComponent(sent?.slice('query='.length) || '{}')));
  // Later members win: { a: 1 } in the link with { a: 2, b: 3 } added gives { a: 2, b: 3 }. The
  // new link carries query as its sole parameter.
  return `${address}?query=${encodeURIComponent(JSON.stringify({ ...query, ...extra }))}`;
};
