import { useState } from 'react';
import { useVisible } from '#/ui/dialogs/useVisible';
import { AccidentArrivingModal } from './AccidentArrivingModal';
import { AccidentPendingModal } from './AccidentPendingModal';
import type { CaseKey } from './caseService';
import { useCaseSubmits } from './useCaseSubmits';

/** Asks what has become of a case and records it, unless that case is being changed. The page shows `dialogs`. */
export const useCaseDialogs = (onDone: Parameters<typeof useCaseSubmits>[0]) => {
  const submits = useCaseSubmits(onDone);
  const [current, setCurrent] = useState<CaseKey>();
  const [isFollowUpAsked, followUp] = useVisible();
  const [isArrivalAsked, arrival] = useVisible();

  const ask = (dialog: typeof followUp, key: CaseKey) => {
    if (submits.isBusy(key)) return;
    setCurrent(key);
    dialog.show();
  };

  return {
    askFollowUp: (key: CaseKey) => ask(followUp, key),
    askArrival: (key: CaseKey) => ask(arrival, key),
    isBusy: submits.isBusy,
    othersDone: submits.othersDone,
    seen: submits.seen,
    dialogs: (
      <>
        <AccidentPendingModal
          visible={isFollowUpAsked}
          onPressClose={followUp.hide}
          onPressConfirm={(info) => {
            followUp.hide();
            if (current) submits.followUp(current, info);
          }}
        />
        <AccidentArrivingModal
          visible={isArrivalAsked}
          onPressCancel={arrival.hide}
          onPressConfirm={() => {
            arrival.hide();
            if (current) submits.arrive(current);
          }}
        />
      </>
    ),
  };
};
