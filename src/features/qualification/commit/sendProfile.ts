import { sendOnce } from '#/core/async/sendOnce';
import { dataOf } from '#/core/http/answerOf';
import { CertificateStatus, getAgreements, submitCertificateProfile } from '#/services/agreementService';

const filed: (string | undefined)[] = [CertificateStatus.UNAUDITED, CertificateStatus.APPROVE];

/** Files a certification for review once: another time it would begin anew, or be refused as under review. */
export const createProfileSender = () =>
  sendOnce({
    send: submitCertificateProfile,
    findDone: async () =>
      filed.includes(dataOf(await getAgreements()).certificateStatus) ? { success: true } : undefined,
    hasSucceeded: ({ success }) => success === true,
  });
