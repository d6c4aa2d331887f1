import { CertificateStatus } from '#/services/agreementService';
import type { QualificationInfo } from '#/store/user';
import type { IconName } from '#/theme/icons';

export type HubRow = {
  icon: IconName;
  title: string;
  subText: string;
  status: string;
  /** Something has to be done about it. */
  isUrgent?: boolean;
  hasArrow?: boolean;
  /** What a press does; other rows only tell. */
  press?: 'certify' | 'remind';
};

type Texts = Partial<Record<string, string>>;

const certificateTexts: Texts = { UNAUDITED: '资料审核中', APPROVE: '已认证', UNAPPROVE: '审核不通过' };
const invoiceTexts: Texts = { APPROVE: '审核已通过', UNAPPROVE: '审核不通过', UNAUDITED: '资料审核中' };

const TO_CHANGE = '资料需变更';
const urgent = ['资料未通过', TO_CHANGE];
const UNCERTIFIED = '企业资料未认证';

const creditText = ({ isQualified, hasCredit, creditLevel, signStatusDesc = '' }: QualificationInfo) => {
  if (isQualified ? !hasCredit && !creditLevel : !hasCredit) return '请联系客户经理';
  if (isQualified || signStatusDesc === TO_CHANGE) return signStatusDesc;
  return UNCERTIFIED;
};

const creditRow = (info: QualificationInfo): HubRow => {
  const { isQualified, hasCredit, creditLevel } = info;
  const isRated = Boolean(hasCredit || (isQualified && creditLevel));
  const status = creditText(info);
  return {
    icon: 'white-note',
    title: '额度授信',
    subText: '可选择已有授信方式支付',
    status,
    isUrgent: urgent.includes(status),
    hasArrow: isRated,
    // Whoever has no credit yet asks for it; how far an existing one is, is only told.
    ...(!isRated && { press: 'remind' }),
  };
};

/** What a certification is good for, and how far each of it is. */
export const hubRows = (info: QualificationInfo, isCreditHidden: boolean): HubRow[] => {
  const { certificateStatus = '', invoiceStatus = '', isQualified = false } = info;
  return [
    {
      icon: 'certificate',
      title: '资质认证',
      subText: '认证通过后可激活询价及订单支付',
      status: certificateTexts[certificateStatus] ?? '去认证',
      hasArrow: true,
      press: 'certify',
    },
    {
      icon: 'order-pay',
      title: '现付下单',
      subText: '下单时可以选择现金支付',
      status: isQualified ? '已启用' : '认证后启用',
    },
    { icon: 'inquiry-check', title: '查看报价', subText: '可查看供应商的报价结果', status: '自动启用' },
    {
      icon: 'draw-invoice',
      title: '开具发票',
      subText: '下单时可以选择开具发票',
      status: isQualified ? (invoiceTexts[invoiceStatus] ?? '提交发票资料') : UNCERTIFIED,
      hasArrow: isQualified,
    },
    ...(isCreditHidden ? [] : [creditRow(info)]),
  ];
};

/** Which page belongs to a certification: the one that shows it, or the one where it is begun. */
export const isSubmitted = (certificateStatus?: string) =>
  certificateStatus === CertificateStatus.UNAUDITED || certificateStatus === CertificateStatus.APPROVE;
