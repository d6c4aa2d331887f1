import type { PageOptions } from '#/core/host/modules';
import type { RouteName } from '#/core/navigation/routeNames';
import { AddPartsNumScreen } from '#/features/identification/add-part-numbers/AddPartsNumScreen';
import { ConfirmPartsScreen } from '#/features/identification/confirm-parts/ConfirmPartsScreen';
import { PlateInputScreen } from '#/features/identification/plate-entry/PlateInputScreen';
import { SearchPriceListScreen } from '#/features/identification/price-check-history/SearchPriceListScreen';
import { PartNumSearchResultScreen } from '#/features/identification/vehicle-types/PartNumSearchResultScreen';
import { EpcEntryScreen } from '#/features/identification/vin-lookup/EpcEntryScreen';
import { QuotesDetailScreen } from '#/features/inquiries/quotes/QuotesDetailScreen';
import { InquiryDetailScreen } from '#/features/inquiries/reference-prices/InquiryDetailScreen';
import type { Screen } from './Screen';
import { UnbuiltScreen } from './UnbuiltScreen';

type Entry = {
  /** Named inside a function, so that a screen's module is loaded when its page is first opened. */
  screen: () => Screen;
  navigationOptions?: PageOptions;
};

const hidden: PageOptions = { hidden: true };

/** Every page of the app under its route name, in the order in which the host learns of them. */
export const navigators: Record<RouteName, Entry> = {
  InquiryTab: { screen: () => EpcEntryScreen, navigationOptions: hidden },
  InquiryListTab: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  AccidentListTab: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  OrderListTab: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  OrderTradeResult: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  InquiryHistoryTab: { screen: () => SearchPriceListScreen, navigationOptions: hidden },
  PurchaseTab: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  WorkOrderTab: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  SearchMaintenanceShopTab: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  PersonalCenterTab: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  MineTab: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  InquirySupplementInfo: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  ZuInquiryDetail: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  PackList: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  Browser: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  ConfirmParts: { screen: () => ConfirmPartsScreen, navigationOptions: hidden },
  EmployeeList: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  VelkEmployeeList: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  VelkAgreeEmployeeApprove: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  InquiryDetail: { screen: () => InquiryDetailScreen, navigationOptions: hidden },
  AddEmployee: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  VelkAddEmployee: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  PrivacyPolicy: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  PlatformService: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  CommonPolicy: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  AddPartNumQuery: { screen: () => AddPartsNumScreen, navigationOptions: hidden },
  PartNumSearchResult: { screen: () => PartNumSearchResultScreen },
  ConfirmOrder: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  AccidentDetail: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  OrderDetail: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  QuotesDetail: { screen: () => QuotesDetailScreen, navigationOptions: hidden },
  JyAddressList: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  AddOrEditAddress: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  EditDetailAddress: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  JoinCompany: { screen: () => UnbuiltScreen, navigationOptions: { hidden: false } },
  PerfectInfo: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  PerfectInfoCompanyList: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  PerfectInfoCompanyStatus: {
    screen: () => UnbuiltScreen,
    navigationOptions: { hidden: true, swipePopDisable: true },
  },
  AddressDetail: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  SelectCity: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  PlateInput: { screen: () => PlateInputScreen, navigationOptions: hidden },
  AddQualities: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  UserLicenseAgreement: { screen: () => UnbuiltScreen },
  EnterAgreement: { screen: () => UnbuiltScreen },
  PaymentAgreement: { screen: () => UnbuiltScreen },
  QualificationList: { screen: () => UnbuiltScreen },
  Qualification: { screen: () => UnbuiltScreen },
  QualificationDetail: { screen: () => UnbuiltScreen },
  ApplySuccess: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  QualificationCommit: { screen: () => UnbuiltScreen },
  PurchaseConfirm: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  InvoiceRule: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  NewInquiryOrderConfirm: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  NewOrderInvoiceRules: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  NewOrderCoupons: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  SubmitOrderResult: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  OrderPayResult: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  AfterSalePolicy: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  NewLogisticsCouponList: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  AddressList: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  LocateAndUpdateAddress: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  Authentication: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  BindPhoneNum: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  InvitationCode: { screen: () => UnbuiltScreen },
  AccountCancellation: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  AddThirdCar: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  AddExternalGarage: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  SurveyAndPushRepair: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  SelectGarage: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  ReportDetail: { screen: () => UnbuiltScreen, navigationOptions: hidden },
  EditReportInfo: { screen: () => UnbuiltScreen, navigationOptions: hidden },
};

export const getNavigationRouterNames = () => Object.keys(navigators) as RouteName[];
