import type { PaymentPasswordIntention } from '#/core/constants/orders';
import { RouteNames } from '#/core/navigation/routeNames';
import { useArrival } from '#/core/page/useArrival';
import { useAccountPhone } from './useAccountPhone';

/** Leads to a new payment password: by the user's phone, which is bound first when there is none. */
export const useNewPassword = (intention: PaymentPasswordIntention) => {
  const way = { intention, fromScreen: 'SubmitOrderResult' };
  const findPhone = useAccountPhone();
  const arrive = useArrival();
  return async () => {
    if (await findPhone({ ...way, isSettingPassword: true })) await arrive(RouteNames.Authentication, way);
  };
};
