export const YUAN = '¥';
/** The largest quantity that can be typed, and the cap on a stock limit. */
export const MAX_INVENTORY_COUNT = 99999;
export const PARTS_NUM_LIMIT = '配件数量不能超过99个';
export const CONSTAN_DATA_LOADING = '加载中，请稍候～';

export const ADD_PARTS = { addParts: '输入零件号' } as const;

export const COMMON = {
  toastDefaultError: '系统繁忙，请稍后再试~',
  lostAnswer: '没有收到平台答复，请再点一次，不会重复提交',
  nobodyKnows: '无法确认上次是否已提交，请先查看记录；再点一次将重新提交',
  confirm: '确定',
  cancel: '取消',
} as const;

export const SEARCH_PRICE_LIST = {
  pageTitle: '历史记录',
  emptyText: '暂无历史记录',
  footerNoMoreText: '没有更多了～',
  promptMessage: '当前列表为查询时的数据历史记录，不代表实时情况',
} as const;

export const CONFIRM_PARTS = {
  emptyText: '没有配件了~',
  deleteConfirmTitle: '提示',
  deleteConfirmContent: '是否确认删除？',
  bottomTip: '未能识别OE号或标名的配件，无法准确查询价格哦~',
  bottomButtonText: '去查价',
  splitKey: /[前后左右上下内外]/g,
  popoverEmptyText: '暂无数据',
  noDecodeDesc: '无法识别配件，请重新选择',
  navigationTitle: '配件确认',
  purchase: '去采购',
  purchaseInquiry: '采购询价',
  purchaseParts: '采购配件',
  purchasePartsComfirm: '确定',
  noDecodeOeCode: '无法识别配件，请点击修改零件号',
  getEmptyInputText: (isPartNumber?: boolean) => `${isPartNumber ? '零件号' : '配件名'}不能为空`,
} as const;

export const PERSONAL_CENTER = {
  employeeManagement: '员工管理',
  addressList: '收货地址',
  userAgreement: '隐私政策协议',
  reviewUserAgreement: '查看用户协议',
  invitationCode: '邀请员工',
  versionInfo: '版本信息',
  logout: '退出登录',
  logoutContent: '是否确定退出您的账号？',
  accountCacellation: '注销账号',
  accountCacellationContent: '是否确定注销您的账号？',
  accountCacellationBtn: '确定',
  addEmployee: '添加员工',
  addEmployeeTitle: '新增员工',
  deleteConfirmTitle: '删除账号',
  deleteConfirmLeft: '删除"',
  deleteConfirmRight: '"后，对应账号将被禁用',
  addEmployeeName: '姓名',
  addEmployeeNamePlaceholder: '请输入姓名',
  addEmployeePhone: '手机',
  addEmployeePhonePlaceholder: '请输入手机号',
  addEmployeePost: '岗位',
  addEmployeePostPlaceholder: '请选择员工岗位',
  addEmployeeConfirm: '确定',
  emptyEmployeeList: '您还没有员工',
  privacyPolicy: '隐私政策协议',
  passwordName: '密码',
  passwordNamePlaceholder: '请输入密码',
  agreeEmployeeApproved: '同意入职',
} as const;

export const Purchase = {
  emptyText: '没有数据',
  emptyIsError: '数据异常,请稍后再试',
  emptyPurchaseText: '您还没有采购询价记录～',
  emptyOrderText: '您还没有订单记录～',
  emptySearchText: '没有搜索到相关记录～',
  emptyWorkOrderText: '您还没有工单记录～',
  footerNoMoreText: '～没有更多了～',
  footerMoreText: '～加载中...～',
} as const;

export const ListEndText = {
  NO_MORE: '没有更多了~',
  ON_BOTTOM: '客官，到底啦~',
  HAVE_BOTTOMED: '已经到底了~',
  ALL_DATA: '已加载全部文案',
} as const;

/** Which invoices an inquiry asks for. */
export const SpreadInvoiceText = { ITEM_INVOICE: '开票(对项)', INVOICE: '开票', UNINVOICE: '不开票' } as const;
