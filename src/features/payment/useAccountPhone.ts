import { isEmpty } from '#/core/format/values';
import type { ParamsOf } from '#/core/navigation/ownPages';
import { RouteNames } from '#/core/navigation/routeNames';
import { useArrival } from '#/core/page/useArrival';
import { useAppDispatch } from '#/store/AppStore';
import { getECUserInfo } from '#/store/userActions';

/** Finds the account's phone. An account without one is led to bind it, for what `binding` says, and gives nothing. */
export const useAccountPhone = () => {
  const dispatch = useAppDispatch();
  const arrive = useArrival();
  return async (binding: ParamsOf<'BindPhoneNum'>) => {
    const user = await dispatch(getECUserInfo());
    // Unread, the phone that the account has would be replaced.
    if (!isEmpty(user) && !user.cellphone) await arrive(RouteNames.BindPhoneNum, binding);
    return user.cellphone;
  };
};
