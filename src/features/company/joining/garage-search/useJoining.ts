import { useState } from 'react';
import { sendOnce } from '#/core/async/sendOnce';
import { useSubmit } from '#/core/async/useSubmit';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import { Toast } from '#/core/host/Toast';
import { getECUserInfo } from '#/core/host/userInfo';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';
import { ExtraRouteNames } from '#/core/navigation/routeNames';
import { useArrival } from '#/core/page/useArrival';
import { keepAppliedGarage, readApplication } from '#/features/company/joining/applied';
import { joinCompanyReq, type ListedCompany } from '#/services/companyService';
import { BUSY } from './useGarageSearch';

type Application = Parameters<typeof joinCompanyReq>[0];
type Answer = ApiResponse & Pick<Application, 'displayName'>;

const send = async (application: Application): Promise<Answer> => ({
  ...(await joinCompanyReq(application)),
  displayName: application.displayName,
});
const findDone = async ({ displayName }: Application): Promise<Answer | undefined> =>
  (await readApplication()) === 'none' ? undefined : { errorCode: ErrorCode.SUCCESS, displayName };

/** Applies to a garage, and shows how far the application is. */
export const useJoining = () => {
  const arrive = useArrival();
  const [apply] = useState(() =>
    // An application whose answer was lost stands, whichever garage is chosen next: nobody has two.
    sendOnce<Application, Answer>(
      (application, earlier) => (earlier ? Promise.resolve(earlier.answer) : send(application)),
      findDone,
    ),
  );

  return useSubmit(
    async ({ companyId, companyName, legalPerson, displayName: chosenName }: ListedCompany) => {
      const { userLoginName, userLoginId } = (await getECUserInfo()) ?? {};
      if (!userLoginName) {
        Toast.info(BUSY);
        return false;
      }
      const garage = { companyId, companyName, legalPerson, displayName: chosenName };
      const { errorCode, message, displayName } = await apply({ isAppUser: true, userLoginName, ...garage });
      if (errorCode !== ErrorCode.SUCCESS) {
        Toast.info(message || BUSY);
        return false;
      }
      SharedEmitter.emit(ZuEventName.UPDATE_USER_INFO);
      await keepAppliedGarage(displayName, userLoginId);
      return arrive(ExtraRouteNames.PerfectInfoCompanyStatus, { displayName });
    },
    { onFailure: () => Toast.info(BUSY) },
  );
};
