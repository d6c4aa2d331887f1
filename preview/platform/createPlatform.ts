import { addressRoutes } from './addresses';
import { certificationRoutes } from './certification';
import { companyRoutes } from './company';
import { identificationRoutes } from './identification';
import { orderRoutes } from './orders';
import { pictureRoutes } from './pictures';
import { preferenceRoutes } from './preferences';
import { preOrderRoutes } from './preOrders';
import { quoteRoutes } from './quotes';
import { referencePriceRoutes } from './referencePrices';
import { createRouter, type Routes } from './routing';
import { createSampleInquiries } from './sampleInquiries';
import { uncalledRoutes } from './uncalled';
import { uploads } from './uploads';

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
