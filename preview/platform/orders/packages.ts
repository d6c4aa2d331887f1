import { ok, type Routes } from '../routing';

/** An order whose packages are as different as they come; any other has the first two. */
export const samplePackedOrder = 'JY2406180044';

const packages = [
  {
    shipGroupId: '00001',
    shipGroupName: '包裹1',
    statusName: '运输中',
    logisticsCompany: '顺丰速运',
    logisticsNumber: 'SF1406622183951',
    latestLogistics: '【广州市】快件已到达 广州白云太和营业点，正在发往 佛山南海桂城中转场，预计明天上午送达',
    productNames: [
      '前刹车片',
      '机油滤清器',
      '右侧后视镜的镜片和外壳（带转向灯、带盲区监测、带电动折叠）',
      '水箱',
      '雨刮片',
    ],
    quantity: 7,
  },
  {
    shipGroupId: '00002',
    shipGroupName: '包裹2',
    statusName: '待发货',
    logisticsCompany: '德邦 & 专线联运',
    logisticsNumber: null,
    latestLogistics: null,
    productNames: ['安装附件包', '螺栓 M8×20'],
    quantity: 1,
  },
  {
    shipGroupId: 3,
    shipGroupName: '佛山南海桂城二号仓发出的大件包裹',
    statusName: '已签收（由门卫代收）',
    logisticsCompany: '佛山市南海区顺达汽车配件专线物流有限公司',
    logisticsNumber: 'A&B 100%',
    latestLogistics: '',
    productNames: null,
    quantity: '2',
  },
];

export const packageRoutes: Routes = {
  'GET /orders/:id/packages': ({ params: { id } }) =>
    ok({ orderId: id, packages: id ? packages.slice(0, id === samplePackedOrder ? 3 : 2) : [] }),
};
