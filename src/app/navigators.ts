/*
 * Ties each route name to the screen that is drawn for it and to the options of its page. Whoever
 * opens a page looks up its entry and calls `screen()` to get the component; whoever needs only
 * the names takes them from `getNavigationRouterNames`, which calls no `screen` and so needs none
 * of the components. The table is typed as a record over `RouteName`, so a route without an entry,
 * or an entry without a route, does not compile. Nothing here changes at run time, and many
 * entries share one options object.
 */
import type { PageOptions } from '#/core/host/modules';
import type { RouteName } from '#/core/navigation/routeNames';
import { AccidentDetailScreen } from '#/features/accident/cases/detail/AccidentDetailScreen';
import { AccidentListTabScreen } from '#/features/accident/cases/list/AccidentListTabScreen';
import { EditReportInfoScreen } from '#/features/accident/survey/edit/EditReportInfoScreen';
import { SelectGarageScreen } from '#/features/accident/survey/garages/choice/SelectGarageScreen';
import { AddGarageScreen } from '#/features/accident/survey/garages/external/AddGarageScreen';
import { SearchMaintenanceShopTabScreen } from '#/features/accident/survey/garages/shops/SearchMaintenanceShopTabScreen';
import { ReportDetailScreen } from '#/features/accident/survey/report/ReportDetailScreen';
import { SurveyAndPushRepairScreen } from '#/features/accident/survey/survey-form/SurveyAndPushRepairScreen';
import { AddThirdCarScreen } from '#/features/accident/survey/third-car/AddThirdCarScreen';
import { WorkOrderTabScreen } from '#/features/accident/survey/work-orders/WorkOrderTabScreen';
import { AddressListScreen } from '#/features/address/address-list/AddressListScreen';
import { AddOrEditAddressScreen } from '#/features/address/area-form/AddOrEditAddressScreen';
import { SelectCityScreen } from '#/features/address/city/SelectCityScreen';
import { EditDetailAddressScreen } from '#/features/address/detail-address/EditDetailAddressScreen';
import { LocateAndUpdateAddressScreen } from '#/features/address/map-form/LocateAndUpdateAddressScreen';
import { AddressDetailScreen } from '#/features/address/map-location/AddressDetailScreen';
import { JyAddressListScreen } from '#/features/address/order-addresses/JyAddressListScreen';
import { AccountCancellationScreen } from '#/features/company/centre/cancellation/AccountCancellationScreen';
import { InvitationCodeScreen } from '#/features/company/centre/invitation-code/InvitationCodeScreen';
import { MineTabScreen } from '#/features/company/centre/tabs/MineTabScreen';
import { PersonalCenterTabScreen } from '#/features/company/centre/tabs/PersonalCenterTabScreen';
import { PerfectInfoCompanyStatusScreen } from '#/features/company/joining/application/PerfectInfoCompanyStatusScreen';
import { PerfectInfoCompanyListScreen } from '#/features/company/joining/garage-search/PerfectInfoCompanyListScreen';
import { JoinCompany } from '#/features/company/joining/invitation/JoinCompany';
import { PerfectInfoScreen } from '#/features/company/joining/new-garage/PerfectInfoScreen';
import { VelkAgreeEmployeeScreen } from '#/features/company/staff/account-approval/VelkAgreeEmployeeScreen';
import { VelkEmployeeListScreen } from '#/features/company/staff/accounts/VelkEmployeeListScreen';
import { EmployeeListScreen } from '#/features/company/staff/members/EmployeeListScreen';
import { VelkAddEmployeeScreen } from '#/features/company/staff/new-account/VelkAddEmployeeScreen';
import { AddEmployeeScreen } from '#/features/company/staff/new-member/AddEmployeeScreen';
import { AddPartsNumScreen } from '#/features/identification/add-part-numbers/AddPartsNumScreen';
import { ConfirmPartsScreen } from '#/features/identification/confirm-parts/ConfirmPartsScreen';
import { PlateInputScreen } from '#/features/identification/plate-entry/PlateInputScreen';
import { SearchPriceListScreen } from '#/features/identification/price-check-history/SearchPriceListScreen';
import { PartNumSearchResultScreen } from '#/features/identification/vehicle-types/PartNumSearchResultScreen';
import { EpcEntryScreen } from '#/features/identification/vin-lookup/EpcEntryScreen';
import { AddQualitiesScreen } from '#/features/inquiries/add-qualities/AddQualitiesScreen';
import { InquiryListTabScreen } from '#/features/inquiries/inquiry-list/InquiryListTabScreen';
import { QuotesDetailScreen } from '#/features/inquiries/quotes/QuotesDetailScreen';
import { InquiryDetailScreen } from '#/features/inquiries/reference-prices/InquiryDetailScreen';
import { ZuInquiryDetailScreen } from '#/features/inquiries/returned/ZuInquiryDetailScreen';
import { InquirySupplementInfoScreen } from '#/features/inquiries/supplements/InquirySupplementInfoScreen';
import { NewLogisticsCouponListScreen } from '#/features/order-services/coupons/NewLogisticsCouponListScreen';
import { NewOrderCouponsScreen } from '#/features/order-services/coupons/NewOrderCouponsScreen';
import { InvoiceRulesScreen } from '#/features/order-services/invoice/InvoiceRulesScreen';
import { NewOrderInvoiceRulesScreen } from '#/features/order-services/invoice/NewOrderInvoiceRulesScreen';
import { AfterSalePolicyScreen } from '#/features/orders/after-sale/AfterSalePolicyScreen';
import { ConfirmOrderScreen } from '#/features/orders/credit/confirm/ConfirmOrderScreen';
import { OrderDetailScreen } from '#/features/orders/credit/detail/OrderDetailScreen';
import { OrderListTabScreen } from '#/features/orders/order-list/OrderListTabScreen';
import { PackListScreen } from '#/features/orders/packages/PackListScreen';
import { OrderTradeResultScreen } from '#/features/orders/trade-result/OrderTradeResultScreen';
import { PaymentScreen } from '#/features/payment/cashier/PaymentScreen';
import { AuthenticationScreen } from '#/features/payment/identity/AuthenticationScreen';
import { BindPhoneNumScreen } from '#/features/payment/identity/BindPhoneNumScreen';
import { OrderPayResultScreen } from '#/features/payment/result/OrderPayResultScreen';
import { PurchaseConfirmScreen } from '#/features/purchase/confirm/PurchaseConfirmScreen';
import { PurchaseTabScreen } from '#/features/purchase/tab/PurchaseTabScreen';
import { EnterAgreementScreen } from '#/features/qualification/agreements/EnterAgreementScreen';
import { paymentAgreementScreen } from '#/features/qualification/agreements/PaymentAgreementScreen';
import { BrowserScreen } from '#/features/qualification/browser/BrowserScreen';
import { QualificationCommitScreen } from '#/features/qualification/commit/QualificationCommitScreen';
import { QualificationDetailScreen } from '#/features/qualification/detail/QualificationDetailScreen';
import { QualificationListScreen } from '#/features/qualification/hub/QualificationListScreen';
import { QualificationScreen } from '#/features/qualification/photos/QualificationScreen';
import { CommonPolicyScreen } from '#/features/qualification/policies/CommonPolicyScreen';
import { PlatformServiceScreen } from '#/features/qualification/policies/PlatformServiceScreen';
import { PrivacyPolicyScreen } from '#/features/qualification/policies/PrivacyPolicyScreen';
import { UserLicenseAgreementScreen } from '#/features/qualification/policies/UserLicenseAgreementScreen';
import { ApplySuccessScreen } from '#/features/qualification/success/ApplySuccessScreen';
import { NewInquiryOrderConfirmScreen } from '#/features/settlement/settle/NewInquiryOrderConfirmScreen';
import type { Screen } from './Screen';

/**
 * What the table holds for one route. Two things go by the name `navigationOptions`, and they are
 * easily confused: the one here is a plain record that can be read without touching the screen,
 * while the one on a `Screen` is a function that gives the page's title and can be reached only
 * after `screen()` was called. A component given directly in place of the function would be read
 * from its module as soon as the table is built, and every screen would then be needed at the
 * start. Calling `screen()` again gives the same component, so it may be called at each opening.
 */
type Entry = {
  /** Named inside a function, so that a screen's module is loaded when its page is first opened. */
  screen: () => Screen;
  /**
   * May be absent, and then reads as undefined: `navigators.QualificationList.navigationOptions`
   * is undefined, while that of `OrderDetail` is a record. Code that reads `hidden` from an entry
   * must therefore allow for three cases: true, as for most pages; false, as `JoinCompany` says
   * outright; and no options at all, as for the agreements and the qualification pages. Leaving
   * the options out and giving `hidden: false` are different values here, so one should not be
   * swapped for the other without looking at how they are read.
   */
  navigationOptions?: PageOptions;
};

/**
 * One object for all entries that want nothing but this. It is shared, not copied, so it must not
 * be changed in place: a field set on it through one entry, say through `OrderDetail`, would at
 * once hold for `PackList`, `Browser` and all the others that name it. A page that needs a further
 * option gets a record of its own, as `PerfectInfoCompanyStatus` does. The explicit type lets the
 * compiler reject a misspelt field here, rather than at some entry that uses it.
 */
const hidden: PageOptions = { hidden: true };

/** Every page of the app under its route name, in the order in which the host learns of them. */
export const navigators: Record<RouteName, Entry> = {
  InquiryTab: { screen: () => EpcEntryScreen, navigationOptions: hidden },
  InquiryListTab: { screen: () => InquiryListTabScreen, navigationOptions: hidden },
  AccidentListTab: { screen: () => AccidentListTabScreen, navigationOptions: hidden },
  OrderTradeResult: { screen: () => OrderTradeResultScreen, navigationOptions: hidden },
  OrderListTab: { screen: () => OrderListTabScreen, navigationOptions: hidden },
  InquiryHistoryTab: { screen: () => SearchPriceListScreen, navigationOptions: hidden },
  PurchaseTab: { screen: () => PurchaseTabScreen, navigationOptions: hidden },
  WorkOrderTab: { screen: () => WorkOrderTabScreen, navigationOptions: hidden },
  SearchMaintenanceShopTab: { screen: () => SearchMaintenanceShopTabScreen, navigationOptions: hidden },
  PersonalCenterTab: { screen: () => PersonalCenterTabScreen, navigationOptions: hidden },
  MineTab: { screen: () => MineTabScreen, navigationOptions: hidden },
  InquirySupplementInfo: { screen: () => InquirySupplementInfoScreen, navigationOptions: hidden },
  ZuInquiryDetail: { screen: () => ZuInquiryDetailScreen, navigationOptions: hidden },
  PackList: { screen: () => PackListScreen, navigationOptions: hidden },
  Browser: { screen: () => BrowserScreen, navigationOptions: hidden },
  ConfirmParts: { screen: () => ConfirmPartsScreen, navigationOptions: hidden },
  EmployeeList: { screen: () => EmployeeListScreen, navigationOptions: hidden },
  VelkEmployeeList: { screen: () => VelkEmployeeListScreen, navigationOptions: hidden },
  VelkAgreeEmployeeApprove: { screen: () => VelkAgreeEmployeeScreen, navigationOptions: hidden },
  InquiryDetail: { screen: () => InquiryDetailScreen, navigationOptions: hidden },
  AddEmployee: { screen: () => AddEmployeeScreen, navigationOptions: hidden },
  VelkAddEmployee: { screen: () => VelkAddEmployeeScreen, navigationOptions: hidden },
  PrivacyPolicy: { screen: () => PrivacyPolicyScreen, navigationOptions: hidden },
  PlatformService: { screen: () => PlatformServiceScreen, navigationOptions: hidden },
  CommonPolicy: { screen: () => CommonPolicyScreen, navigationOptions: hidden },
  AddPartNumQuery: { screen: () => AddPartsNumScreen, navigationOptions: hidden },
  PartNumSearchResult: { screen: () => PartNumSearchResultScreen },
  ConfirmOrder: { screen: () => ConfirmOrderScreen, navigationOptions: hidden },
  AccidentDetail: { screen: () => AccidentDetailScreen, navigationOptions: hidden },
  OrderDetail: { screen: () => OrderDetailScreen, navigationOptions: hidden },
  QuotesDetail: { screen: () => QuotesDetailScreen, navigationOptions: hidden },
  JyAddressList: { screen: () => JyAddressListScreen, navigationOptions: hidden },
  AddOrEditAddress: { screen: () => AddOrEditAddressScreen, navigationOptions: hidden },
  EditDetailAddress: { screen: () => EditDetailAddressScreen, navigationOptions: hidden },
  JoinCompany: { screen: () => JoinCompany, navigationOptions: { hidden: false } },
  PerfectInfo: { screen: () => PerfectInfoScreen, navigationOptions: hidden },
  PerfectInfoCompanyList: { screen: () => PerfectInfoCompanyListScreen, navigationOptions: hidden },
  PerfectInfoCompanyStatus: {
    // This page writes its options out because it needs `swipePopDisable` besides `hidden`. Added
    // to the shared object instead, the field would apply to nearly every page of the app. The
    // record repeats `hidden: true`, so a field that is later added to the shared one does not
    // reach this page by itself and has to be written here as well.
    screen: () => PerfectInfoCompanyStatusScreen,
    navigationOptions: { hidden: true, swipePopDisable: true },
  },
  AddressDetail: { screen: () => AddressDetailScreen, navigationOptions: hidden },
  SelectCity: { screen: () => SelectCityScreen, navigationOptions: hidden },
  PlateInput: { screen: () => PlateInputScreen, navigationOptions: hidden },
  AddQualities: { screen: () => AddQualitiesScreen, navigationOptions: hidden },
  UserLicenseAgreement: { screen: () => UserLicenseAgreementScreen },
  EnterAgreement: { screen: () => EnterAgreementScreen },
  PaymentAgreement: { screen: () => paymentAgreementScreen },
  QualificationList: { screen: () => QualificationListScreen },
  Qualification: { screen: () => QualificationScreen },
  QualificationDetail: { screen: () => QualificationDetailScreen },
  ApplySuccess: { screen: () => ApplySuccessScreen, navigationOptions: hidden },
  QualificationCommit: { screen: () => QualificationCommitScreen },
  PurchaseConfirm: { screen: () => PurchaseConfirmScreen, navigationOptions: hidden },
  InvoiceRule: { screen: () => InvoiceRulesScreen, navigationOptions: hidden },
  NewInquiryOrderConfirm: { screen: () => NewInquiryOrderConfirmScreen, navigationOptions: hidden },
  NewOrderInvoiceRules: { screen: () => NewOrderInvoiceRulesScreen, navigationOptions: hidden },
  NewOrderCoupons: { screen: () => NewOrderCouponsScreen, navigationOptions: hidden },
  SubmitOrderResult: { screen: () => PaymentScreen, navigationOptions: hidden },
  OrderPayResult: { screen: () => OrderPayResultScreen, navigationOptions: hidden },
  AfterSalePolicy: { screen: () => AfterSalePolicyScreen, navigationOptions: hidden },
  NewLogisticsCouponList: { screen: () => NewLogisticsCouponListScreen, navigationOptions: hidden },
  AddressList: { screen: () => AddressListScreen, navigationOptions: hidden },
  LocateAndUpdateAddress: { screen: () => LocateAndUpdateAddressScreen, navigationOptions: hidden },
  Authentication: { screen: () => AuthenticationScreen, navigationOptions: hidden },
  BindPhoneNum: { screen: () => BindPhoneNumScreen, navigationOptions: hidden },
  InvitationCode: { screen: () => InvitationCodeScreen },
  AccountCancellation: { screen: () => AccountCancellationScreen, navigationOptions: hidden },
  AddThirdCar: { screen: () => AddThirdCarScreen, navigationOptions: hidden },
  AddExternalGarage: { screen: () => AddGarageScreen, navigationOptions: hidden },
  SurveyAndPushRepair: { screen: () => SurveyAndPushRepairScreen, navigationOptions: hidden },
  SelectGarage: { screen: () => SelectGarageScreen, navigationOptions: hidden },
  ReportDetail: { screen: () => ReportDetailScreen, navigationOptions: hidden },
  EditReportInfo: { screen: () => EditReportInfoScreen, navigationOptions: hidden },
};

/**
 * `Object.keys` gives names that are not whole numbers in the order in which they were written, so
 * the order of the table is the order of this list: it starts with 'InquiryTab' and ends with
 * 'EditReportInfo'. Moving an entry moves its name here too. The cast is needed because
 * `Object.keys` is typed to give plain texts; it holds as long as the table has no keys beyond
 * `RouteName`, which its type sees to. Each call makes a new array, so a caller may sort or filter
 * its own without harm to others. Tests that run over all pages take their rows from here, so a
 * new entry is tested without further ado, but needs a sample to open with.
 */
export const getNavigationRouterNames = () => Object.keys(navigators) as RouteName[];
