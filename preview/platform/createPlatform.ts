import { addressRoutes } from './address/addresses';
import { companyRoutes } from './company/company';
import { identificationRoutes } from './identification/identification';
import { quoteRoutes } from './inquiries/quotes';
import { referencePriceRoutes } from './inquiries/referencePrices';
import { createSampleInquiries } from './inquiries/sampleInquiries';
import { preOrderRoutes } from './order-services/preOrders';
import { orderRoutes } from './orders/orders';
import { pictureRoutes } from './pictures/pictures';
import { uploads } from './pictures/uploads';
import { preferenceRoutes } from './preferences';
import { certificationRoutes } from './qualification/certification';
import { createRouter, type Routes } from './routing';
import { uncalledRoutes } from './uncalled';

/**
 * One platform with a state of its own, made anew for each browser session and each test. Its files take types
 * alone from what sends requests: that reads the host's configuration, which tests install after loading them.
 */
export const createPlatform = () => {
  const inquiries = createSampleInquiries();
  const routes: Routes = {
    ...uncalledRoutes,
    ...addressRoutes(),
    ...certificationRoutes(),
    ...companyRoutes(),
    ...orderRoutes(),
    ...preferenceRoutes(),
    ...preOrderRoutes(),
    ...pictureRoutes,
    ...uploads,
    ...identificationRoutes,
    ...referencePriceRoutes(inquiries),
    ...quoteRoutes(inquiries),
  };
  return { answer: createRouter(routes) };
};

export type Platform = ReturnType<typeof createPlatform>;
