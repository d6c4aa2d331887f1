import { ok, type Routes } from '../routing';

const descriptions = [
  {
    key: 'QualityAssurePolicy',
    displayName: '质保12个月',
    explanation: '该配件提供12个月质保服务。',
    repairDocumentUrl: 'https://documents.example/repair?id=1&v=2',
    technicalInstructor: '欧阳建国',
    cellPhone: 13800138000,
  },
  { key: 'LongAssurePolicy', displayName: '超长质保', explanation: '质保时间长于线下同类产品', cellPhone: '020-1' },
  { key: 'ZUBS0001', displayName: '内部服务', explanation: '不对外' },
  { key: 'TechnicalSupportPolicy', displayName: '技术支持', icon: 'tech', technicalInstructor: '李工' },
  {
    key: 'ReturnWithoutReasonPolicy',
    displayName: '7天无理由退货',
    icon: 'return',
    explanation:
      '未使用且不影响二次销售。需将配件的外包装、内带附件、保修卡、说明书、发票等随同配件一起退回，如漏缺上述包装及文件，无法办理退货',
  },
  { key: null, displayName: '佛山南海桂城二号仓发出的大件配件专享上门安装服务', explanation: null, icon: 1 },
];

export const afterSaleRoutes: Routes = {
  'POST /aftersale/identification_description': () => ok(descriptions),
};
