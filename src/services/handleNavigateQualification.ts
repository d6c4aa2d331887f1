import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { ExtraRouteNames } from '#/core/navigation/routeNames';
import { CertificateStatus, getAgreements } from './agreementService';

/** Opens the certification page that fits the company's state. */
export const handleNavigateQualification = async ({ navigate }: Pick<NavigationProp, 'navigate'>) => {
  const signState = await getAgreements().then(
    ({ data }) => data,
    () => undefined,
  );
  const statusVal = signState?.certificateStatus;
  if (statusVal === CertificateStatus.UNAUDITED || statusVal === CertificateStatus.APPROVE) {
    navigate(ExtraRouteNames.QualificationDetail);
  } else {
    navigate(ExtraRouteNames.Qualification, signState ? { statusVal } : undefined);
  }
};
