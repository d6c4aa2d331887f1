import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { COMMON, CONFIRM_PARTS } from '#/core/constants/texts';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpError, handleHttpErrorV2 } from '#/core/http/handleHttpError';
import { useOverlay } from '#/core/page/useOverlay';
import type { ConfirmPartsParams } from '#/features/identification/NeededPart';
import { matchName, matchNumber } from './matches';
import { type PartMatch, partRowsReducer, type Question, type RowAction, startRows } from './partRows';

/**
 * The rows of the page, and the catalogue's answers to them. Both live here: a row component may be drawn afresh while
 * its question is under way.
 */
export const usePartRows = ({ vin, carBrandId, isSearchByOeCode, parts }: ConfirmPartsParams) => {
  const [{ rows }, dispatch] = useReducer(partRowsReducer, { parts, isSearchByOeCode }, startRows);
  const asked = useRef(new WeakSet<Question>());
  const hasComplained = useRef(false);
  const overlay = useOverlay();

  const find = (name: string) => {
    if (isSearchByOeCode) return matchNumber(carBrandId ?? '', name);
    return vin ? matchName(vin, name) : undefined;
  };

  /** Many rows ask at once: what went wrong with one of them goes for the others too. */
  const complain = (say: () => void) => {
    if (!hasComplained.current) say();
    hasComplained.current = true;
  };

  const act = (action: RowAction) => {
    // What can't be answered before the parts are sent is put to the user as a question.
    hasComplained.current = action.type === 'check';
    dispatch(action);
  };

  const receive = useEffectEvent((id: number, question: Question, matches?: PartMatch[]) => {
    const isWaiting = rows.some((row) => row.id === id && row.question === question);
    if (isWaiting && question.isPicked && matches?.length === 0) Toast.info(CONFIRM_PARTS.noDecodeDesc, 3);
    dispatch({ type: 'answer', id, question, matches });
  });

  const ask = useEffectEvent(async (id: number, question: Question) => {
    asked.current.add(question);
    const answer = await find(question.name)?.catch((failure) => {
      reportBug(failure);
      complain(() => handleHttpError(failure, () => Toast.fail(COMMON.toastDefaultError)));
      return null;
    });
    if (answer === undefined) receive(id, question);
    else if (answer?.errorCode === ErrorCode.SUCCESS) receive(id, question, answer.data ?? []);
    else {
      if (answer) complain(() => handleHttpErrorV2(answer));
      dispatch({ type: 'fail', id, question });
    }
  });

  useEffect(() => {
    for (const { id, question } of rows) {
      if (question && !asked.current.has(question)) ask(id, question);
    }
  }, [rows]);

  const isAsking = rows.some(({ question }) => question);
  useEffect(() => {
    if (isAsking) overlay.show();
    else overlay.hide();
  }, [isAsking, overlay]);

  return { rows, dispatch: act };
};
