import type { StorageKeyName } from '#/core/constants/StorageKeyName';
import type { ParamsOf } from '#/core/navigation/ownPages';
import type { RouteName } from '#/core/navigation/routeNames';
import type { RouteParams } from '#/core/navigation/routeUri';
import type { SampleUser } from './host/sampleUser';
import { sampleCases } from './platform/accident/cases';
import { sampleWorkOrders } from './platform/accident/surveys';
import { sampleCodes } from './platform/company/company';
import { refusedRole, takenLoginName } from './platform/company/staff';
import { brandLogo, carModelsOf, sampleVins } from './platform/identification/sampleCars';
import { samplePriceInquiries, samplePurchaseInquiries } from './platform/inquiries/sampleInquiries';
import { sampleQualities, sampleSentInquiries } from './platform/inquiries/sampleSentInquiries';
import { sampleSettles } from './platform/order-services/settle/orderedStores';
import { sampleSettlement } from './platform/order-services/settle/sampleSettlement';
import { samplePackedOrder } from './platform/orders/packages';
import { sampleDueOrders } from './platform/payment/dueOrders';
import { chosenQuotes } from './platform/purchase/quotedParts';

const { validGroups, settlePlatCoupon } = sampleSettlement().look();

export type SamplePage = {
  title: string;
  /** What there is to see or to try. */
  hint: string;
  /** Who opens it, unless it is the garage's owner. */
  user?: SampleUser;
  /** What a page of the host has left in its store for it. */
  stored?: Partial<Record<keyof typeof StorageKeyName, unknown>>;
} & (
  | {
      [Name in RouteName]: {
        name: Name;
        params?: ParamsOf<Name>;
        /** A text that the page shows whatever the platform leaves out; a page of the web alone has none. */
        seen?: RegExp;
      };
    }[RouteName]
  | { name: 'jyinquiry/circle' | 'inquiry/quotationResult'; kind: 'native'; params?: RouteParams }
);

/** Absent where tests run. */
const siteOfPreview = globalThis.location?.origin ?? 'https://platform.test';

const vin = sampleVins.oneModel;
const [car] = carModelsOf(vin);

/** The car of a case, as a surveyor looks for a garage for it. */
const damagedCar = {
  caseNumber: 'RDAA202644010000037600',
  caseTime: Date.now() - 4_000_000,
  brandCode: 'VW',
  brandName: '大众',
  brandLogo: brandLogo('VW'),
  modelName: '大众 朗逸 2013款 1.6L 自动舒适版',
  plateNumber: '粤A7K2M9',
  contactPerson: '林女士',
  contactPhone: '13922217788',
  countyGeoName: '白云区',
  address: '太和镇大源北路与石湖路交叉口往南 80 米',
  latitude: 23.2706,
  longitude: 113.3582,
};

/** What the quotes page leaves for a credit order. */
const chosenForCredit = (() => {
  const quote = (quotationProductId: string, partsName: string, quotePrice: number, more: object) => ({
    quotationProductId,
    skuId: `SKU-${quotationProductId}`,
    partsName,
    quotePrice,
    quantity: 1,
    ...more,
  });
  const quotes = [
    quote('Q1', '左前大灯总成（带随动转向，不含控制单元）', 1280.5, {
      qualityName: '原厂件',
      source: 'AUTO',
      inventory: { availableToPromiseTotal: 12, showInvOrNo: 'Y', facilityName: '广州白云太和汽配城中心仓' },
      afterSalePolicy: [{ displayName: '7天无理由退货' }, { displayName: '质保一年' }],
    }),
    quote('Q2', '后刹车片', 168, {
      source: 'MANUALLY',
      productType: 'DISPATCH_GOODS',
      arrivalTime: 3,
      inventory: null,
    }),
  ];
  return {
    inquiryDetail: {
      ...car,
      carModelName: car?.saleModelName,
      carBrandLogo: brandLogo('VW'),
      vin,
      intentionInquiryId: samplePurchaseInquiries.quoted,
      parts: [{ qualityPrices: [{ qualityId: 1, quotePrices: quotes }] }],
    },
    selectedQuotes: quotes,
  };
})();

/** What the first step of a certification hands to the second. */
const sampleCertification = {
  shopFacade: 'samples/shopFacade',
  workplace1: 'samples/workplace1',
  workplace2: 'samples/workplace2',
  businessLicenseCertificate: 'samples/businessLicenseCertificate',
  companyInfo: {
    companyName: '佛山市禅城区小燕汽车服务部',
    businessLicenseName: '佛山市禅城区小燕汽车服务部',
    businessAddress: '广东省佛山市禅城区张槎街道大富村工业园二路 18 号之三首层（住所申报）',
    legalPerson: '黄小燕',
    regCode: '91440604MA5D2X8K7P',
  },
};

/** What the cashier is opened with after a settlement. */
export const payable = (...orderIds: string[]) => ({
  toScreen: 'SubmitOrderResultScreen',
  submitOrderData: {
    isResult: true,
    resultData: { orderSuccess: orderIds.map((orderId) => ({ orderId, channel: 'COMMON_INQUIRY' })), isPilot: true },
  },
});

/** Every page that stands, by what a garage does there, and what it is opened with to look at it. */
export const samplePages: Record<string, SamplePage[]> = {
  从车到报价: [
    { name: 'InquiryTab', title: '找车', hint: `输入 ${vin}，或扫码`, seen: /^VIN码$/ },
    {
      name: 'jyinquiry/circle',
      kind: 'native',
      title: '选择配件',
      hint: '这一页由宿主 App 提供',
      params: { vinCode: vin, name: car?.saleModelName, vinCarModel: car },
    },
    {
      name: 'ConfirmParts',
      title: '配件确认',
      hint: '有的配件还要选出是哪一个',
      params: {
        vin,
        carBrandId: car?.carBrandCode,
        carBrandName: car?.carBrandName,
        carModelId: car?.saleModelCode,
        carModelName: car?.saleModelName,
        parts: [
          { partsName: '前刹车片' },
          { partsName: '前大灯' },
          { partsName: '机油滤清器' },
          { partsName: '后桥总成', isStandard: true },
          { partsName: '水箱', oeCode: '5QD164400B' },
          { partsName: '右侧后视镜的镜片和外壳' },
        ],
      },
      seen: /^水箱$/,
    },
    {
      name: 'InquiryDetail',
      title: '配件参考价',
      hint: '选好品质，向供应商询价',
      params: { inquiryId: samplePriceInquiries.twoDays },
      seen: /^4S参考价/,
    },
    {
      name: 'QuotesDetail',
      title: '采购询价',
      hint: '比较供应商的报价，选中后下单',
      params: { intentionInquiryId: samplePurchaseInquiries.quoted },
      seen: /^4S参考价/,
    },
  ],
  采购: [{ name: 'PurchaseTab', title: '采购', hint: '向供应商询过的价，和下过的订单', seen: /^采购询价$/ }],
  询价单: [
    {
      name: 'InquiryListTab',
      title: '查看报价',
      hint: '搜索、筛选发出的询价单',
      seen: /\(XD3001\)$/,
    },
    {
      name: 'ZuInquiryDetail',
      title: '询价单详情',
      hint: '为什么被退回，再询一次价',
      params: { inquiryId: sampleSentInquiries.returned },
      seen: /^询价单号：$/,
    },
    {
      name: 'InquirySupplementInfo',
      title: '补充信息',
      hint: '给译码员补充图片和说明',
      params: { inquiryId: sampleSentInquiries.asked, isSimpleDemand: false },
      seen: /^询价单$/,
    },
    {
      name: 'AddQualities',
      title: '追加品质',
      hint: '向供应商再询其他品质',
      params: {
        inquiryId: sampleSentInquiries.quoted,
        carModelName: '比亚迪 秦 2018款 DM 1.5T 智联尊尚型',
        qualityData: sampleQualities.map((quality, index) => ({ ...quality, checked: index < 2 })),
      },
      seen: /^可追加$/,
    },
  ],
  结算: [
    {
      name: 'inquiry/quotationResult',
      kind: 'native',
      title: '选择报价',
      hint: '这一页由宿主 App 提供',
      params: { inquiryId: sampleSentInquiries.toBuy },
    },
    {
      name: 'PurchaseConfirm',
      title: '采购确认',
      hint: '改数量、换仓库、选促销，再去结算',
      stored: {
        QV_CACHE_INQUIRY_QUOTE_DETAIL: chosenQuotes(sampleSentInquiries.toBuy, ['Q00', 'Q10', 'Q20', 'Q51']),
      },
      seen: /^采购确认$/,
    },
    {
      name: 'NewInquiryOrderConfirm',
      title: '订单确认',
      hint: '三家商家的配件：地址、物流、优惠、开票',
      params: { settleId: sampleSettles.threeStores, fromScreen: 'INQUIRY' },
      seen: /^订单确认$/,
    },
    {
      name: 'NewOrderCoupons',
      title: '平台优惠券',
      hint: '整个订单用哪一张',
      params: { coupons: settlePlatCoupon.coupons, selectedId: 'PC1' },
      seen: /^优惠券$/,
    },
    {
      name: 'NewLogisticsCouponList',
      title: '运费券',
      hint: '一家商家的运费由哪一张抵',
      params: { isFromInquiryCart: true, validItem: validGroups[0] },
      seen: /^运费券$/,
    },
    {
      name: 'NewOrderInvoiceRules',
      title: '商家的开票规则',
      hint: '满多少元开票',
      params: { limitAmount: 2000 },
      seen: /满2000元时/,
    },
    { name: 'InvoiceRule', title: '开票规则', hint: '大多数商家的规则', seen: /满1000元时/ },
  ],
  支付: [
    {
      name: 'SubmitOrderResult',
      title: '收银台',
      hint: '两个订单：白条、微信、支付宝；支付密码 123456',
      params: payable(sampleDueOrders.plain, sampleDueOrders.second),
      seen: /^收银台$/,
    },
    {
      name: 'OrderPayResult',
      title: '支付结果',
      hint: '跟着一笔支付，直到有结果',
      params: {
        ordersResultParams: {
          paymentGroupId: 'PG1',
          orders: [{ orderId: sampleDueOrders.plain, supplierStoreId: 'S101' }],
        },
        tradeOrderNo: 'TR1',
      },
      seen: /^查看订单$/,
    },
  ],
  订单: [
    { name: 'OrderListTab', title: '订单列表', hint: '搜索、筛选下过的订单', seen: /^单号：/ },
    {
      name: 'PackList',
      title: '订单跟踪列表',
      hint: '一个订单的几个包裹',
      params: { orderId: samplePackedOrder },
      seen: /^订单跟踪列表$/,
    },
    {
      name: 'OrderTradeResult',
      title: '交易完成',
      hint: '推荐的商品，和它们的零件号',
      params: { orderId: samplePackedOrder },
      seen: /^返回订单$/,
    },
    {
      name: 'AfterSalePolicy',
      title: '标识说明',
      hint: '商品的标签和售后服务是什么意思',
      params: {
        extra: { businessGroup: 'MALL', productId: 'P9001' },
        afterSalePolicies: [{ id: 11, key: 'QualityAssurePolicy', value: '1Y', childList: [{ id: 12 }] }],
        qualityChannel: 'CHANNEL_STRICT',
        qualityChannelName: '严选',
        originalPictureFlag: { originalPictureFlagName: '实物图', originalPictureFlagDescription: '由商家实拍' },
        labelAds: [
          { labelId: 1, labelType: 3, labelName: '品牌直供', floatingContent: '品牌方直接供货', url: 'x' },
          { labelId: 2, labelType: '2', labelName: '区域仓', url: 'https://pages.example/channel' },
          {
            labelId: 3,
            labelType: '5',
            labelName: '中国汽车维修行业协会配件质量认证',
            floatingContent: '通过协会的抽检',
            url: `https://pages.example/certification?query=${encodeURIComponent('{"id":12}')}`,
          },
        ],
      },
      seen: /^服务说明$/,
    },
  ],
  支付密码: [
    {
      name: 'Authentication',
      title: '首次设置密码',
      hint: '验证码是手机号的后六位',
      params: { intention: 'SETUP' },
      seen: /^身份验证$/,
    },
    {
      name: 'Authentication',
      title: '更换手机号',
      hint: '先验证原手机号，再绑定新的',
      params: { isChangePhoneNum: true },
      seen: /^身份验证$/,
    },
    {
      name: 'BindPhoneNum',
      title: '绑定手机号',
      hint: `还没有手机号时；${sampleCodes.takenCellphone} 已被占用`,
      params: { intention: 'UPDATE', isSettingPassword: true },
      seen: /^手机号$/,
    },
    {
      name: 'BindPhoneNum',
      title: '必须绑定手机号',
      hint: '只能绑定，或退出登录',
      params: { isHideBack: true },
      seen: /^退出登录$/,
    },
  ],
  收货地址: [
    {
      name: 'AddressList',
      title: '选择地址',
      hint: '结算时选择货送到哪里',
      params: { fromOrderConfirm: true, addressId: 'A1001' },
      seen: /^收货地址$/,
    },
    {
      name: 'LocateAndUpdateAddress',
      title: '新增地址',
      hint: '在地图上选位置',
      seen: /^收货人$|^\*收货人$/,
    },
    {
      name: 'AddressDetail',
      title: '地图选址',
      hint: '拖动地图，或搜索地名',
      seen: /^详细地址$/,
    },
    { name: 'SelectCity', title: '选择城市', hint: '拖动右侧的字母', seen: /^没有找到相关城市$|^热门城市$/ },
    {
      name: 'ConfirmOrder',
      title: '信用付款下单',
      hint: '选中的报价由公司挂帐付款；也可以从采购询价的报价页进来',
      stored: { QV_CACHE_JY_INQUIRY_QUOTE_DETAIL: chosenForCredit },
      seen: /^确认订单信息$/,
    },
    {
      name: 'OrderDetail',
      title: '信用付款的订单',
      hint: '一个采购询价单下过的订单',
      params: { intentionInquiryId: samplePurchaseInquiries.ordered },
      seen: /^订单详情$/,
    },
    {
      name: 'JyAddressList',
      title: '信用付款的地址',
      hint: '向左滑动可以删除',
      params: { address: { id: 'A1001' } },
      seen: /^收货地址$/,
    },
    { name: 'AddOrEditAddress', title: '添加地址', hint: '逐级选择省市区', seen: /^省市区县、乡镇等$/ },
    {
      name: 'EditDetailAddress',
      title: '街道门牌',
      hint: '输入“汽”，看看附近的地点',
      params: { cityGeoId: '4401', detailedAddress: '' },
      seen: /^详细地址$/,
    },
  ],
  零件号: [
    {
      name: 'AddPartNumQuery',
      title: '输入零件号',
      hint: '粘贴一段文字，如 水箱5QD164400B',
      params: {
        inquiryId: samplePriceInquiries.fromPartNumbers,
        brandInfo: { brandId: 'VW', brandName: '大众', brandLogoUrl: brandLogo('VW') },
      },
      seen: /^大众$/,
    },
    {
      name: 'PartNumSearchResult',
      title: '适用车型',
      hint: '一个零件号用在哪些车上',
      params: { brandId: 'TOYOTA', oeCode: '04465-02200' },
      seen: /^4S价格：/,
    },
  ],
  加入维修厂: [
    {
      name: 'PerfectInfo',
      title: '完善公司资料',
      hint: '还没有公司的新用户：新建维修厂，或加入已有的',
      user: 'newcomer',
      seen: /^完善公司资料$/,
    },
    {
      name: 'PerfectInfoCompanyList',
      title: '搜索公司',
      hint: '输入“广州”；骏达的法人是何志远，诚信会拒绝申请',
      user: 'newcomer',
      seen: /^搜索公司列表$/,
    },
    {
      name: 'JoinCompany',
      title: '用邀请码加入',
      hint: `任何邀请码都可以，除了 ${sampleCodes.unknownInvitation}`,
      user: 'newcomer',
      seen: /^请输入邀请码$/,
    },
    {
      name: 'PerfectInfoCompanyStatus',
      title: '加入申请',
      hint: '等待管理员审核',
      params: { displayName: '骏达汽车维修' },
      user: 'newcomer',
      seen: /骏达汽车维修/,
    },
  ],
  员工与账号: [
    { name: 'MineTab', title: '我的', hint: '个人中心', seen: /^收货地址$/ },
    { name: 'PersonalCenterTab', title: '个人中心', hint: '旧版账号', seen: /^隐私政策协议$/ },
    {
      name: 'VelkEmployeeList',
      title: '员工管理',
      hint: '审批申请，添加、删除账号',
      params: { companyId: 'C2001' },
      seen: /^员工管理$/,
    },
    {
      name: 'VelkAgreeEmployeeApprove',
      title: '同意入职',
      hint: '给申请人一个角色',
      params: { userLoginId: 'W2', userName: '老周' },
      seen: /^员工姓名$/,
    },
    {
      name: 'VelkAddEmployee',
      title: '新增账号',
      hint: `登录名 ${takenLoginName} 已被占用，${refusedRole.roleName}岗位已满`,
      params: { companyId: 'C2001' },
      seen: /^岗位$/,
    },
    {
      name: 'EmployeeList',
      title: '员工管理（旧版）',
      hint: '员工和岗位',
      params: { companyId: 'C2001' },
      seen: /^员工管理$/,
    },
    {
      name: 'AddEmployee',
      title: '新增员工（旧版）',
      hint: '选择岗位',
      params: { companyId: 'C2001' },
      seen: /^岗位$/,
    },
    { name: 'InvitationCode', title: '邀请码', hint: '邀请同事加入公司', seen: /^复制邀请码$|^点击刷新$/ },
    { name: 'AccountCancellation', title: '注销账号', hint: '选择原因，确认后提交', seen: /^注销账号$/ },
  ],
  资质认证: [
    {
      name: 'QualificationList',
      title: '认证资料',
      hint: '新维修厂：从这里开始认证',
      user: 'founder',
      seen: /^资质认证$/,
    },
    {
      name: 'Qualification',
      title: '上传照片',
      hint: '四张照片；营业执照会被识别',
      user: 'founder',
      params: { statusVal: 'UNAPPROVE' },
      seen: /^门头照片$/,
    },
    {
      name: 'QualificationCommit',
      title: '核对资料',
      hint: '勾选协议后提交审核；信用代码不是 18 位会被退回',
      user: 'founder',
      params: { certificationInfo: sampleCertification },
      seen: /^公司全称$/,
    },
    { name: 'QualificationDetail', title: '已提交的认证', hint: '照片和审核状态', seen: /^公司资料$/ },
    {
      name: 'ApplySuccess',
      title: '提交成功',
      hint: '等待审核',
      params: { title: '资质认证', fromScreen: 'QualificationCommit' },
      seen: /^提交成功 等待审核$/,
    },
  ],
  事故车: [
    {
      name: 'AccidentListTab',
      title: '推修列表',
      hint: '保险公司推来的事故车：联系车主，确认到店',
      seen: /^推修列表$/,
    },
    {
      name: 'AccidentDetail',
      title: '推修详情',
      hint: '案件、查勘、保单和跟进记录',
      params: { caseNumber: sampleCases.arriving, caseListNumber: '1' },
      seen: /^推修详情$/,
    },
    {
      name: 'WorkOrderTab',
      title: '查勘工单',
      hint: '查勘员的待办，由近到远',
      user: 'surveyor',
      seen: /^待办$/,
    },
    {
      name: 'ReportDetail',
      title: '报案详情',
      hint: '到达现场、远程处理，或转给同事',
      user: 'surveyor',
      params: { id: sampleWorkOrders.new },
      seen: /^报案信息$/,
    },
    {
      name: 'ReportDetail',
      title: '已完成的报案',
      hint: '相关三者车在右上角',
      user: 'surveyor',
      params: { id: sampleWorkOrders.complete },
      seen: /^报案信息$/,
    },
    {
      name: 'SurveyAndPushRepair',
      title: '查勘和推修',
      hint: '照片、责任系数，车推给哪家维修厂',
      user: 'surveyor',
      params: { id: sampleWorkOrders.new },
      seen: /^查勘情况$/,
    },
    {
      name: 'AddThirdCar',
      title: '添加三者车',
      hint: '可先保存为草稿，在待办里继续',
      user: 'surveyor',
      seen: /^车辆信息$/,
    },
    {
      name: 'SelectGarage',
      title: '选择维修厂',
      hint: '按案件和品牌推荐，也可移交外部维修',
      user: 'surveyor',
      params: { caseCarInfo: damagedCar },
      seen: /^已为您找到\d+家/,
    },
    {
      name: 'AddExternalGarage',
      title: '外部维修厂',
      hint: '平台以外的维修厂',
      user: 'surveyor',
      params: { caseCarInfo: damagedCar },
      seen: /^请填写外部维修厂信息$/,
    },
    {
      name: 'EditReportInfo',
      title: '修改报案',
      hint: '车型、联系人、地址和案情',
      user: 'surveyor',
      params: {
        caseListId: `L${sampleWorkOrders.new}`,
        caseId: damagedCar.caseNumber,
        carInfo: {
          hasVin: true,
          carInfo: { vin, carBrandCode: 'VW', carBrandName: '大众', saleModelName: damagedCar.modelName },
        },
        otherData: {
          province: '广东省',
          city: '广州市',
          district: '白云区',
          detailAddress: `广东省广州市白云区${damagedCar.address}`,
          contactPerson: damagedCar.contactPerson,
          contactPhone: damagedCar.contactPhone,
          reason: '左转时与直行车辆相撞',
        },
      },
      seen: /^车型信息$/,
    },
    {
      name: 'SearchMaintenanceShopTab',
      title: '维修厂',
      hint: '查勘员身边的维修厂',
      user: 'surveyor',
      seen: /^维修厂$/,
    },
  ],
  协议与网页: [
    { name: 'EnterAgreement', title: '入驻协议', hint: '示例文本', seen: /^一、协议说明$/ },
    { name: 'PaymentAgreement', title: '线上支付服务协议', hint: '示例文本', seen: /^线上支付服务协议$/ },
    { name: 'PrivacyPolicy', title: '隐私政策协议', hint: '平台上的网页', seen: /^隐私政策协议$/ },
    {
      name: 'CommonPolicy',
      title: '其他协议',
      hint: '标题由打开它的页面给出',
      params: { type: 'USERLICENSE_JY', title: '用户使用许可' },
      seen: /^用户使用许可$/,
    },
    { name: 'UserLicenseAgreement', title: '用户使用许可', hint: '只有网页' },
    { name: 'PlatformService', title: '平台服务协议', hint: '只有网页；用返回键离开' },
    {
      name: 'Browser',
      title: '网页',
      hint: '任何网页，安卓上由宿主显示',
      params: { title: '网页标题', location: `${siteOfPreview}/platform/policies/points`, mode: 'CLOSE' },
      seen: /^网页标题$/,
    },
  ],
  其他: [
    { name: 'InquiryHistoryTab', title: '查价记录', hint: '查过价的车和配件', seen: /^VIN: / },
    { name: 'PlateInput', title: '输入车牌', hint: '专用的车牌键盘', seen: /^车牌号$/ },
  ],
};
