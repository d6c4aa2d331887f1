import type { ExternalGarage } from '#/features/accident/survey/garages/external/externalGarage';
import type { GarageInfo } from '#/features/accident/survey/garages/garageService';

/** Where a damaged car goes to be repaired. */
export type PushRepair = {
  /** The garage is told of the car. */
  selected?: boolean | undefined;
  repaierInfo?: GarageInfo | undefined;
  externalRepaierInfo?: ExternalGarage | undefined;
  /** The car goes to no garage; the one that was chosen before stays at hand. */
  noRepair?: boolean | undefined;
  /** Why it goes to none, or to another one than the platform recommends. */
  reason?: string | undefined;
};

/** The case has gone to its garage: the surveyor can't choose another one. */
export const isLocked = ({ repaierInfo }: PushRepair) => repaierInfo?.changeable === false;

/** It is the surveyor's choice and not the platform's. */
export const isAppointed = ({ repaierInfo }: PushRepair) =>
  repaierInfo !== undefined && repaierInfo.firstRecommended !== true;

/** Whether a reason has to be given for that garage. */
export const needsReason = (value: PushRepair) => isAppointed(value) && !isLocked(value);

export const reasonComplaints = (value: PushRepair): [holds: boolean, complaint: string][] => [
  [value.noRepair === true && !value.reason, '请输入不推修原因'],
  [needsReason(value) && !value.reason, '请输入指定维修厂原因'],
];

/** The garage that is told of the car, if any is. */
export const pushedTo = ({ selected, noRepair, repaierInfo, externalRepaierInfo }: PushRepair) =>
  selected && !noRepair ? { garage: repaierInfo, external: externalRepaierInfo } : {};

/**
 * Takes the garage that the platform recommends now, or that it recommends none. It stands in for a garage of the platform;
 * that the car goes to none or to one outside is the surveyor's word.
 */
export const withRecommended = (value: PushRepair, garage: GarageInfo | undefined): PushRepair => {
  if (value.externalRepaierInfo) return {};
  const isKept = value.noRepair === true || !garage;
  return { selected: garage !== undefined, repaierInfo: garage, reason: isKept ? value.reason : undefined };
};
