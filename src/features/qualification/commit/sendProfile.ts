import { sendOnce } from '#/core/async/sendOnce';
import { dataOf } from '#/core/http/answerOf';
import {
  type CertificateProfile,
  CertificateStatus,
  getAgreements,
  submitCertificateProfile,
} from '#/services/agreementService';

/** `word` is what the user is told in place of a plain success. */
type Filed = Awaited<ReturnType<typeof submitCertificateProfile>> & { word?: string };

const filed: (string | undefined)[] = [CertificateStatus.UNAUDITED, CertificateStatus.APPROVE];

/** Files a certification for review once: another time it would begin anew, or be refused as under review. */
export const createProfileSender = () =>
  sendOnce({
    send: async (profile: CertificateProfile, earlier): Promise<Filed> =>
      // What has been changed since can't follow it, and must not seem to have arrived.
      earlier ? { ...earlier.answer, word: '认证已提交过，之后的修改未保存' } : submitCertificateProfile(profile),
    findDone: async (): Promise<Filed | undefined> =>
      filed.includes(dataOf(await getAgreements()).certificateStatus) ? { success: true } : undefined,
    hasSucceeded: ({ success }) => success === true,
  });
