import { PaymentPasswordIntention } from '#/core/constants/orders';
import { RouteNames } from '#/core/navigation/routeNames';
import { useArrival } from '#/core/page/useArrival';
import { useAppDispatch } from '#/store/AppStore';
import { getECUserInfo } from '#/store/userActions';

const way = { intention: PaymentPasswordIntention.UPDATE, fromScreen: 'SubmitOrderResult' };

/** Leads to a new payment password: by the user's phone, which is bound first when there is none. */
export const useRecoverPassword = () => {
  const dispatch = useAppDispatch();
  const arrive = useArrival();
  return async () => {
    const { cellphone } = await dispatch(getECUserInfo());
    if (cellphone) await arrive(RouteNames.Authentication, way);
    else await arrive(RouteNames.BindPhoneNum, { ...way, isSettingPassword: true });
  };
};
