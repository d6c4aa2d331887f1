import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { hasPassed } from '#/core/async/hasPassed';
import { COMMON, CONFIRM_PARTS } from '#/core/constants/texts';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpError, handleHttpErrorV2 } from '#/core/http/handleHttpError';
import { useOverlay } from '#/core/page/useOverlay';
import type { ConfirmPartsParams } from '#/features/identification/NeededPart';
import { matchName, matchNumber } from './matches';
import { type PartMatch, partRowsReducer, type Question, startRows } from './partRows';

/** Many rows ask at once: what went wrong with one of them goes for the others too. */
const ONE_COMPLAINT = 3000;

/**
 * The rows of the page, and the catalogue's answers to them. Both live here: a row component may be drawn afresh while
 * its question is under way.
 */
export const usePartRows = ({ vin, carBrandId, isSearchByOeCode, parts }: ConfirmPartsParams) => {
  const [{ rows }, dispatch] = useReducer(partRowsReducer, { parts, isSearchByOeCode }, startRows);
  const asked = useRef(new WeakSet<Question>());
  const complainedAt = useRef(0);
  const overlay = useOverlay();

  const find = (name: string) => {
    if (isSearchByOeCode) return matchNumber(carBrandId ?? '', name);
    return vin ? matchName(vin, name) : undefined;
  };

  const complain = (say: () => void) => {
    if (!hasPassed(complainedAt.current, ONE_COMPLAINT)) return;
    complainedAt.current = Date.now();
    say();
  };

  const receive = useEffectEvent((id: number, question: Question, matches?: PartMatch[]) => {
    const isWaiting = rows.some((row) => row.id === id && row.question === question);
    if (isWaiting && question.isPicked && matches?.length === 0) Toast.info(CONFIRM_PARTS.noDecodeDesc, 3);
    dispatch({ type: 'answer', id, question, matches });
  });

  const ask = useEffectEvent(async (id: number, question: Question) => {
    asked.current.add(question);
    const answer = await find(question.name)?.catch((failure) => {
      complain(() => handleHttpError(failure, () => Toast.fail(COMMON.toastDefaultError)));
      return null;
    });
    if (answer && answer.errorCode !== ErrorCode.SUCCESS) complain(() => handleHttpErrorV2(answer));
    if (answer === null || answer?.errorCode) dispatch({ type: 'fail', id, question });
    else receive(id, question, answer && (answer.data ?? []));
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

  return { rows, dispatch };
};
