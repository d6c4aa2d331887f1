import { sendOnce } from '#/core/async/sendOnce';
import { tooLate, type WithWord } from '#/core/async/tooLate';
import { dataOf, successOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { nobodyKnows } from '#/core/http/refusals';
import {
  AccidentTabStatus,
  type CaseKey,
  type FollowUpInfo,
  getAccidentDetailData,
  updateAccidentArrivingItem,
  updateAccidentPendingItem,
} from './caseService';

export type ByWhom = { userName: string };
export type Submitted = WithWord<Awaited<ReturnType<typeof updateAccidentPendingItem>>>;

export const isDone = ({ errorCode, data }: Submitted) => errorCode === ErrorCode.SUCCESS && data?.isSuccess === true;

type Sender<Request> = {
  (request: Request): Promise<Submitted>;
  learn: (request: Request) => Promise<Submitted | undefined>;
};

/** Who is told that something has failed says it again: what was recorded all the same must not be told so. */
const orLearn =
  <Request>(send: Sender<Request>) =>
  (request: Request) =>
    send(request).catch(async (failure) => {
      const learnt = await send.learn(request).catch((reason) => {
        if (reason === nobodyKnows) throw reason;
      });
      if (learnt) return learnt;
      throw failure;
    });

/** Records a customer's answer, or that the car has come, for one case and never twice. */
export const createCaseSenders = ({ caseNumber, caseListNumber }: CaseKey) => {
  const key = { caseNumber, caseListNumber };
  const readCase = async () => dataOf(await getAccidentDetailData(key));
  /**
   * How often these words were noted: some, such as those of a call that nobody took, come again. Assumed: the platform
   * notes a remark as it was sent. Should it change one, a follow-up whose answer was lost is sent again.
   */
  const countNotes = async ({ remark }: FollowUpInfo) => {
    const { followUpRecords } = await readCase();
    return followUpRecords.filter((record) => record.remark === remark).length;
  };

  const followUp = sendOnce({
    send: async (info: FollowUpInfo & ByWhom, earlier): Promise<Submitted> => {
      // Who was told of a failure has said it all again, in other words maybe.
      if (earlier) return tooLate(earlier, '跟进已提交过，本次内容未保存');
      const { userName, ...said } = info;
      return updateAccidentPendingItem({ ...said, ...key, userName });
    },
    lookBefore: countNotes,
    findDone: async (lost, before = 0): Promise<Submitted | undefined> =>
      (await countNotes(lost)) > before ? successOf({ isSuccess: true }) : undefined,
    hasSucceeded: isDone,
  });
  const arrive = sendOnce({
    send: (by: ByWhom): Promise<Submitted> => updateAccidentArrivingItem({ ...key, ...by }),
    findDone: async (): Promise<Submitted | undefined> =>
      (await readCase()).caseInfo?.status === AccidentTabStatus.Completed ? successOf({ isSuccess: true }) : undefined,
    hasSucceeded: isDone,
  });
  return {
    followUp: orLearn(followUp),
    arrive: orLearn(arrive),
    isUnsure: () => followUp.isUnsure() || arrive.isUnsure(),
  };
};
