import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { CONFIRM_PARTS } from '#/core/constants/texts';
import { Toast } from '#/core/host/Toast';
import type { ConfirmPartsParams } from '#/features/identification/NeededPart';
import { matchName, matchNumber } from './matches';
import { type PartMatch, partRowsReducer, type Question, startRows } from './partRows';

/**
 * The rows of the page, and the catalogue's answers to them. Both live here: a row component may be drawn afresh while
 * its question is under way.
 */
export const usePartRows = ({ vin, carBrandId, isSearchByOeCode, parts }: ConfirmPartsParams) => {
  const [{ rows }, dispatch] = useReducer(partRowsReducer, { parts, isSearchByOeCode }, startRows);
  const asked = useRef(new WeakSet<Question>());

  const find = (name: string) => {
    if (isSearchByOeCode) return matchNumber(carBrandId ?? '', name);
    return vin ? matchName(vin, name) : undefined;
  };

  const answer = useEffectEvent((id: number, question: Question, matches?: PartMatch[]) => {
    const isWaiting = rows.some((row) => row.id === id && row.question === question);
    if (isWaiting && question.isPicked && matches?.length === 0) Toast.info(CONFIRM_PARTS.noDecodeDesc, 3);
    dispatch({ type: 'answer', id, question, matches });
  });

  const ask = useEffectEvent(async (id: number, question: Question) => {
    asked.current.add(question);
    answer(id, question, await find(question.name));
  });

  useEffect(() => {
    for (const { id, question } of rows) {
      if (question && !asked.current.has(question)) ask(id, question);
    }
  }, [rows]);

  return { rows, dispatch };
};
