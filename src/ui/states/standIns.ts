import { CONSTAN_DATA_LOADING } from '#/core/constants/texts';

/** What stands in for a page's content, wherever that happens. */
export const standIns = {
  loading: { emptyImgKey: 'queltoLoading', title: CONSTAN_DATA_LOADING },
  offline: { emptyImgKey: 'queltoError', title: '网络好像出了点问题', btnText: '点击刷新' },
  failed: { emptyImgKey: 'queltoError', title: '数据加载失败，请重试～', btnText: '点击刷新' },
  empty: { emptyImgKey: 'queltoError', title: '暂无数据' },
} as const;
