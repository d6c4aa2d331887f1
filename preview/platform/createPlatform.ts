/*
 * Sets up a simulated platform that answers the app's requests. It first makes the stores, then
 * hands them to the route groups that work on them, and joins the groups into one router. Groups
 * affect one another through the stores they have in common: the orders, for example, go to the
 * order book, the order routes and the credit routes. A request enters through `answer`, which
 * signs the user in before the router gets the request.
 */
import { caseRoutes } from './accident/cases';
import { garageRoutes } from './accident/garages';
import { surveyRoutes } from './accident/surveys';
import { addressRoutes, createSampleAddresses } from './address/addresses';
import { createAccounts } from './company/accounts';
import { companyRoutes } from './company/company';
import { preferenceRoutes } from './company/preferences';
import { staffRoutes } from './company/staff';
import { identificationRoutes } from './identification/identification';
import { intentionInquiryRoutes } from './inquiries/intentionInquiries';
import { promotionRoutes } from './inquiries/promotions';
import { quoteRoutes } from './inquiries/quotes';
import { referencePriceRoutes } from './inquiries/referencePrices';
import { createSampleInquiries } from './inquiries/sampleInquiries';
import { createSentInquiries } from './inquiries/sampleSentInquiries';
import { sentInquiryRoutes } from './inquiries/sentInquiries';
import { preOrderRoutes } from './order-services/preOrders';
import type { OrderedStore } from './order-services/settle/orderedStores';
import { settleRoutes } from './order-services/settle/settleRoutes';
import { afterSaleRoutes } from './orders/afterSale';
import { creditRoutes } from './orders/credit';
import { hotSaleRoutes } from './orders/hotSales';
import { createOrderBook } from './orders/orderBook';
import { orderRoutes, sampleOrders } from './orders/orders';
import { packageRoutes } from './orders/packages';
import { createDueOrders } from './payment/dueOrders';
import { paymentRoutes } from './payment/payments';
import { pictureRoutes } from './pictures/pictures';
import { uploads } from './pictures/uploads';
import { purchaseRoutes } from './purchase/purchaseRoutes';
import { certificationRoutes } from './qualification/certification';
import { policyRoutes } from './qualification/policies';
import { createRouter, type PlatformRequest } from './routing';
import { uncalledRoutes } from './uncalled';

/**
 * One platform with a state of its own, made anew for each browser session and each test. Its files take types
 * alone from what sends requests: that reads the host's configuration, which tests install after loading them.
 */
export const createPlatform = () => {
  const inquiries = createSampleInquiries();
  const sentInquiries = createSentInquiries();
  const addresses = createSampleAddresses();
  const accounts = createAccounts();
  // The settle routes and the purchase routes must get this same map, or what one of them puts in
  // would be lost to the other.
  const settled = new Map<string, OrderedStore[]>();
  const due = createDueOrders();
  const orders = sampleOrders();
  // Comes after the three stores that it is built on. The payment routes get the same `due` and
  // the order routes the same `orders`; a second instance made for either would split what these
  // areas know.
  const orderBook = createOrderBook(orders, due, sentInquiries.inquiries);
  // Groups named without a call are constants of their modules, one for all platforms. State that
  // belongs to one session has to come from a store above or from a group made by a call here.
  const areas = [
    uncalledRoutes,
    addressRoutes(addresses),
    settleRoutes(addresses, settled, orderBook),
    certificationRoutes(accounts),
    policyRoutes,
    caseRoutes(),
    surveyRoutes(),
    garageRoutes,
    companyRoutes(accounts),
    staffRoutes(accounts),
    preferenceRoutes(),
    packageRoutes,
    hotSaleRoutes,
    afterSaleRoutes,
    orderRoutes(orders),
    creditRoutes(orders, inquiries, addresses),
    preOrderRoutes(),
    paymentRoutes(due, orderBook),
    pictureRoutes,
    uploads,
    identificationRoutes,
    referencePriceRoutes(inquiries),
    quoteRoutes(inquiries),
    intentionInquiryRoutes(inquiries),
    sentInquiryRoutes(sentInquiries),
    purchaseRoutes(sentInquiries.inquiries, settled),
    promotionRoutes,
  ];
  const answer = createRouter(areas);
  return {
    answer: (request: PlatformRequest) => {
      // Must stay before the router: the certification, company and staff routes work on the same
      // accounts and would otherwise run before this request's user is signed in.
      accounts.signIn(request.userLoginId);
      return answer(request);
    },
  };
};

export type Platform = ReturnType<typeof createPlatform>;
