import { ok, type Routes } from '../routing';

const policyTitles: Record<string, string> = {
  USERLICENSE_JY: '用户使用许可',
  INSURANCE_ACCIDENT_PRIVACY: '事故车业务隐私政策',
  filing: '备案信息查询',
};

const policyPage = (title: string) =>
  new Blob(
    [
      `<!doctype html><html lang="zh-CN"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title><body style="font:16px/1.8 sans-serif;margin:20px;color:#333"><h1 style="font-size:20px">${title}</h1>${[
        '一、本页为示例文本，用于预览应用的网页。',
        '二、平台按照约定处理维修厂的询价、订单与收货信息。',
        '三、如有疑问，请联系平台客服。',
      ]
        .map((line) => `<p>${line}</p>`)
        .join('')}</body></html>`,
    ],
    { type: 'text/html; charset=utf-8' },
  );

/** What the platform publishes for everybody. */
export const policyRoutes: Routes = {
  'GET /public/presale/policy': ({ query: { type = '' }, base }) =>
    ok({ templateUrl: `${base}/policies/${encodeURIComponent(type)}` }),
  'GET /policies/:type': ({ params: { type = '' } }) => policyPage(policyTitles[type] ?? '平台政策'),
  'GET /pages/test/engineTemplate/PRIVACY/:file': () => policyPage('平台服务协议'),
  'GET /public/app/document_config': ({ query, base }) =>
    ok(
      query.key === 'zizavPointInfo'
        ? { zizavPointAgreements: { website: `${base}/policies/points`, privacy: `${base}/policies/points_privacy` } }
        : {},
    ),
};
