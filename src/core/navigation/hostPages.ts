import type { PaymentPasswordIntention } from '#/core/constants/orders';
import { Navigation } from './Navigation';
import type { Only, Open } from './ownPages';
import type { RouteParams } from './routeUri';

type Tabs = {
  /** Without a position the tab that was shown last. */
  tabIndex?: number;
};

type ReInquiry = { fromType: 1; from: 'RETURNED_RE_INQUIRY'; seriesId: unknown; locationId: unknown };

/** The host's own pages, and what each is opened with. */
export type HostPages = {
  'mainPage/Tabs': Tabs;
  'mainPage/Tabs2': Tabs;
  /** Where the parts of a car are picked, for a new inquiry or for the one that is named. */
  'jyinquiry/circle': {
    inquiryId?: string;
    vinCode: string;
    name: string;
    fromType: 0;
    fromScreen: string;
    vinCarModel: object;
  };
  /** A part in the exploded view of its car. */
  'jyinquiry/epcDetail': { vin: string; partsNum: string; fromTag: 1 | 3 };
  /** The exploded view of a vehicle type, which goes along whole. */
  'jyinquiry/epcImage': { item: object };
  /** The forms for a new inquiry; both begin with the one that was stored for them. */
  'inquiry/releaseInquiry': ReInquiry;
  'inquiry/replacement/require': ReInquiry;
  /** Reads the payment password and tells it by an event; without one when the user gives up. */
  'user/inputPaymentPassword': { fromScreen: string };
  /** One order, or the page that is open below. */
  'order/orderDetail': { orderId?: string; storeId?: string };
  /** Where a package of an order is. */
  'order/logisticsInfo': {
    orderId: string;
    shipGroupSeqId: string;
    logisticsNumber: string;
    logisticsCompany: string;
  };
  /** Reads a PDF file; on Android only. */
  '/im/file': { fileName: string; title: string; isSignPDF: boolean; fileUrl: string };
  /** An order of goods that are made later. */
  'preSell/orderDetail': { orderId: string };
  /**
   * A talk with one of the platform's teams about an inquiry. Assumed: the host knows the page by this name; where it
   * doesn't, "联系译码客服" opens nothing.
   */
  'im/contact': { clue: object };
  /** Afterwards the host posts `RESET_VELKPAY_PASSWORD_SUCCESS` and goes back to the page of `fromScreen`. */
  'user/setupPaymentPassword': { intention: PaymentPasswordIntention; fromScreen: string };
  /** Maps for a surveyor: of the work orders, of the garages around, and of those for the car of a case. */
  '/garage/surveyMap': Record<string, never>;
  '/garage/vicinity': Record<string, never>;
  '/garage/nearMap': { caseCarInfo: object };
};

/** Opens a page of the host: by a press, or, when an answer leads there, by what `useArrival` gives. */
export const openHostPage = <Name extends keyof HostPages, Params extends HostPages[Name], Opened = void>(
  name: Name,
  params: Only<keyof HostPages[Name], Params>,
  open: Open<Opened> = Navigation.navigate as Open<Opened>,
) => open<string, RouteParams>(name, params, 'native');
