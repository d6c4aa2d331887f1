import type { PaymentPasswordIntention } from '#/core/constants/orders';
import { isEmpty } from '#/core/format/values';
import { RouteNames } from '#/core/navigation/routeNames';
import { useArrival } from '#/core/page/useArrival';
import { useAppDispatch } from '#/store/AppStore';
import { getECUserInfo } from '#/store/userActions';

/** Leads to a new payment password: by the user's phone, which is bound first when there is none. */
export const useNewPassword = (intention: PaymentPasswordIntention) => {
  const way = { intention, fromScreen: 'SubmitOrderResult' };
  const dispatch = useAppDispatch();
  const arrive = useArrival();
  return async () => {
    const user = await dispatch(getECUserInfo());
    // Unread, the phone that the account has would be replaced.
    if (isEmpty(user)) return;
    if (user.cellphone) await arrive(RouteNames.Authentication, way);
    else await arrive(RouteNames.BindPhoneNum, { ...way, isSettingPassword: true });
  };
};
