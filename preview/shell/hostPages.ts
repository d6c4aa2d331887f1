import type { ComponentType } from 'react';
import type { HostPage } from '../host/createHost';
import { InquiryResultPage } from './InquiryResultPage';
import { PartsCirclePage } from './PartsCirclePage';
import { PasswordPage } from './PasswordPage';
import { PaymentPasswordPage } from './PaymentPasswordPage';
import { PlainPage } from './PlainPage';
import { ReleaseInquiryPage } from './ReleaseInquiryPage';

type OwnPage = { title: string; Page: ComponentType<{ page: HostPage }> };

/** The host's own pages that the app's roads lead through, by their route. */
export const hostPages: Partial<Record<string, OwnPage>> = {
  'jyinquiry/circle': { title: '选择配件', Page: PartsCirclePage },
  'inquiry/quotationResult': { title: '询价结果', Page: InquiryResultPage },
  'inquiry/releaseInquiry': { title: '发布询价', Page: ReleaseInquiryPage },
  'inquiry/replacement/require': { title: '发布询价', Page: ReleaseInquiryPage },
  'user/inputPaymentPassword': { title: '支付密码', Page: PasswordPage },
  'order/orderDetail': { title: '订单详情', Page: PlainPage },
  'order/logisticsInfo': { title: '物流信息', Page: PlainPage },
  '/im/file': { title: '维修技术文档', Page: PlainPage },
  'user/setupPaymentPassword': { title: '支付密码', Page: PaymentPasswordPage },
  '/garage/surveyMap': { title: '工单地图', Page: PlainPage },
  '/garage/vicinity': { title: '附近维修厂', Page: PlainPage },
  '/garage/nearMap': { title: '维修厂地图', Page: PlainPage },
  'im/contact': { title: '译码客服', Page: PlainPage },
};
