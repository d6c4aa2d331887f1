import { useAnswer } from '#/core/async/useAnswer';
import { getPrivacyPolicy } from '#/services/publicService';

/** The address of a policy's page; empty until it is known, and when nobody can say. */
export const usePolicy = (type: string) => {
  const { shown } = useAnswer(() => getPrivacyPolicy(type), { overlay: true, onRefusal: () => undefined });
  return shown?.templateUrl ?? '';
};
