import type { FollowUpInfo } from './caseService';

/** What is asked of the customer depends on what they have said so far. */
export const questionsOf = ({ rejectRepair, repairVisitStatus }: FollowUpInfo) => ({
  asksWill: !rejectRepair,
  asksTrailer: !rejectRepair && repairVisitStatus !== 'REJECT_REPAIR',
});

/** Whether every question that is asked has its answer. */
export const isComplete = (info: FollowUpInfo) => {
  const { asksWill, asksTrailer } = questionsOf(info);
  return (
    info.remark !== '' &&
    (!asksWill || info.repairVisitStatus !== undefined) &&
    (!asksTrailer || info.needTrailer !== undefined)
  );
};
