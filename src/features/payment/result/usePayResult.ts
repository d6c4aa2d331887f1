import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Timer } from '#/core/async/Timer';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import { reportBug } from '#/core/host/reportBug';
import { dataOf } from '#/core/http/answerOf';
import {
  ETradeStatus,
  getPayErrorMsg,
  getPaymentFailReason,
  getPaymentResultInfo,
} from '#/features/payment/resultService';
import type { PayState } from './payStates';

type Options = { paymentGroupId: string; tradeOrderNo: string; pingAnOrderId: string; orderIds: string[] };

const PERIOD = 2000;
/** Asked so often beside the first time. */
const POLLS = 5;
/** By then a payment that was not made mostly has a reason. */
const ASKS_WHY = 2;

/** Follows a payment for some seconds, until it is known to be made or to have failed. */
export const usePayResult = ({ paymentGroupId, tradeOrderNo, pingAnOrderId, orderIds }: Options) => {
  const [result, setResult] = useState<{ state: PayState; reason: string }>({ state: 'pending', reason: '' });
  const known = useRef<PayState>('pending');

  const settle = (state: PayState, reason = '') => {
    // Money that has been taken stays taken, whatever is said afterwards.
    if (known.current === 'success') return;
    known.current = state;
    setResult({ state, reason });
    if (state === 'success') SharedEmitter.emit(ZuEventName.IM_PAY_RESULT_SUCCESS, '');
  };

  const askWhy = async () => {
    if (pingAnOrderId) {
      const { message } = dataOf(await getPayErrorMsg(pingAnOrderId));
      if (message) settle('fail', message);
    } else if (tradeOrderNo) {
      const { tradeStatus, tradeFailReason } = dataOf(await getPaymentFailReason(tradeOrderNo, ''));
      if (tradeStatus === ETradeStatus.FAIL) settle('fail', tradeFailReason);
    }
  };
  const poll = async (asksWhy: boolean) => {
    if (paymentGroupId && dataOf(await getPaymentResultInfo(paymentGroupId)).isPaid) settle('success');
    else if (asksWhy) await askWhy();
  };

  // What is refused or gets no answer changes nothing: the next question follows.
  const askAt = useEffectEvent((tick: number) => (tick <= POLLS ? poll(tick === ASKS_WHY) : askWhy()).catch(reportBug));
  const tellOfChange = useEffectEvent(() => {
    if (known.current !== 'success') return;
    const [orderId, ...others] = orderIds;
    SharedEmitter.emit(ZuEventName.ID_CHANGE_ORDER_STATUS, orderId && others.length === 0 ? { orderId } : '');
  });
  useEffect(() => {
    let tick = 0;
    askAt(tick);
    const ticker = Timer.setInterval(() => {
      if (known.current !== 'pending') {
        Timer.clearInterval(ticker);
        return;
      }
      tick += 1;
      if (tick > POLLS) Timer.clearInterval(ticker);
      askAt(tick);
    }, PERIOD);
    return () => {
      Timer.clearInterval(ticker);
      tellOfChange();
    };
  }, []);

  return result;
};
