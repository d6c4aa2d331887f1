import { CONFIRM_PARTS, PARTS_NUM_LIMIT } from '#/core/constants/texts';
import type { NeededPart } from '#/features/identification/NeededPart';
import { leaveRow, type PartRow } from './partRows';

const MOST_PARTS = 99;

const toSentPart = ({ part }: PartRow): NeededPart => {
  const { userNeedName, isDecodeSuccess, bombPics, ...sent } = part;
  return { ...sent, partsName: sent.partsName || userNeedName };
};

/** The parts as they are sent: a name that is still being typed counts. */
export const partsToSend = (rows: PartRow[]) => rows.map(leaveRow).map(toSentPart);

type Fault = { text: string; seconds?: number };

/** Why these parts can't be sent, in the user's words. */
export const faultOf = (parts: NeededPart[], isSearchByOeCode: boolean): Fault | undefined => {
  if (parts.some(({ partsName }) => !partsName)) return { text: CONFIRM_PARTS.getEmptyInputText(isSearchByOeCode) };
  return parts.length > MOST_PARTS ? { text: PARTS_NUM_LIMIT, seconds: 2 } : undefined;
};
