/*
 * Files a certification through sendOnce with two guards against a second filing: an `earlier`
 * value turns the send into a tooLate answer, and findDone asks the server whether the status is
 * already one of `filed`.
 */
import { sendOnce } from '#/core/async/sendOnce';
import { tooLate, type WithWord } from '#/core/async/tooLate';
import { dataOf } from '#/core/http/answerOf';
import {
  type CertificateProfile,
  CertificateStatus,
  getAgreements,
  submitCertificateProfile,
} from '#/services/agreementService';

type Filed = WithWord<Awaited<ReturnType<typeof submitCertificateProfile>>>;

/**
 * UNAPPROVE is left out, so a refused certification can be filed anew.
 */
const filed: (string | undefined)[] = [CertificateStatus.UNAUDITED, CertificateStatus.APPROVE];

/** Files a certification for review once: another time it would begin anew, or be refused as under review. */
export const createProfileSender = () =>
  sendOnce({
    send: async (profile: CertificateProfile, earlier): Promise<Filed> =>
      earlier ? tooLate(earlier, '认证已提交过，之后的修改未保存') : submitCertificateProfile(profile),
    findDone: async (): Promise<Filed | undefined> =>
      filed.includes(dataOf(await getAgreements()).certificateStatus) ? { success: true } : undefined,
    hasSucceeded: ({ success }) => success === true,
  });
