import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { createLine } from '#/core/async/createLine';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpError, handleHttpErrorV2 } from '#/core/http/handleHttpError';
import { useIsOpen } from '#/core/page/useIsOpen';
import { useWaiting } from '#/core/page/useWaiting';
import type { InquiryChannel } from '#/features/order-services/settle/settleRequests';
import {
  requestInquiryChannel,
  requestInquiryPreOrderData,
  type SettleRequest,
} from '#/features/order-services/settle/settleService';
import { GetSettleType } from '#/features/order-services/settle/settleTypes';
import { getDefaultValueData, type SettleData } from '#/features/order-services/settle/settleView';
import type { SettleChange } from './settleChanges';
import { keepEqualGroups } from './storeRows';

/** What one request leaves for the next. Without an answer there is nothing to change or to order. */
type Kept = {
  answer?: SettleData;
  /** Settles when its request has ended: what it says goes along with the order. */
  channel: Promise<InquiryChannel>;
  /** The order was made, or can't be made any more. */
  end?: 'made' | 'invalid';
};

/** For a buyer who might take the order for not made, and make it again. It may be paid already. */
export const SEE_ORDER = '订单已提交，请到订单列表查看';
export const ORDER_MADE = `${SEE_ORDER}并付款`;
const MESSAGE = 2;
/** What a change asks first is mostly answered before anybody would wonder. */
const PATIENCE = 800;

/**
 * The settlement of an order. Whatever is changed in it is one request, answered with the whole settlement anew. The
 * changes wait for one another, and each is built from the newest answer; so does the order.
 */
export const useSettlement = (settleId: string) => {
  const [stage, setStage] = useState<'loading' | 'failed' | 'invalid' | 'shown'>('loading');
  const [answer, setAnswer] = useState<SettleData>();
  const [loaded, setLoaded] = useState<SettleData>();
  const [channel, setChannel] = useState<InquiryChannel>({});
  const [askChannel] = useState(() => latestOnly(requestInquiryChannel));
  const wait = useWaiting();
  const waitLong = useWaiting(PATIENCE);
  const isOpen = useIsOpen();
  const held = useRef<Kept>({ channel: Promise.resolve({}) });
  const [line] = useState(createLine);

  /** Each step gets what the one before it has left. One that fails is reported, and leaves things as they were. */
  const follow = (step: (kept: Kept) => Kept | Promise<Kept>) =>
    line
      .follow(async () => {
        held.current = await step(held.current);
        return held.current;
      })
      .catch((failure) => {
        if (isOpen()) handleHttpError(failure);
        else reportBug(failure);
        return held.current;
      });

  const findChannel = ({ validGroups: [group] }: SettleData, known: Promise<InquiryChannel>) => {
    const inquiryId = group?.inquiryItems[0]?.inquiryId;
    if (!inquiryId) return known;
    return askChannel(inquiryId).then(
      (told) => {
        if (told === overtaken || told.errorCode !== ErrorCode.SUCCESS || !told.data) return known;
        setChannel(told.data);
        return told.data;
      },
      () => known,
    );
  };

  const settle = async (request: SettleRequest, kept: Kept): Promise<Kept> => {
    const answered = await requestInquiryPreOrderData(request);
    const { errorCode, data, message } = answered;
    if (errorCode === ErrorCode.PRE_ORDER_INVALID) {
      setStage('invalid');
      return { channel: kept.channel, end: 'invalid' };
    }
    if (errorCode !== ErrorCode.SUCCESS || !data) {
      if (isOpen() && (message || kept.answer))
        handleHttpErrorV2(answered, message ? () => Toast.info(message, MESSAGE) : undefined);
      if (!kept.answer) setStage('failed');
      return kept;
    }
    const newest = keepEqualGroups(getDefaultValueData(data), kept.answer);
    setAnswer(newest);
    setStage('shown');
    if (request.type === GetSettleType.INIT) setLoaded(newest);
    if (request.type !== GetSettleType.REFRESH && data.code === '200' && data.message && isOpen())
      Toast.info(data.message, MESSAGE);
    return { answer: newest, channel: findChannel(newest, kept.channel) };
  };

  const beginning: SettleRequest = { type: GetSettleType.INIT, settlePayload: { settleId } };

  const load = () => {
    setStage('loading');
    follow((kept) =>
      settle(beginning, kept).catch((failure) => {
        reportBug(failure);
        setStage('failed');
        return kept;
      }),
    );
  };
  const open = useEffectEvent(load);
  useEffect(() => open(), []);

  /** Gives the settlement as it is when the change has been answered. */
  const change = async (toRequest: SettleChange) => {
    const kept = await follow(async (before) => {
      const { answer: settled, end } = before;
      if (end === 'made' && isOpen()) Toast.info(ORDER_MADE);
      const request = settled && (await waitLong(async () => toRequest(settled)));
      return request && isOpen() ? wait(() => settle(request, before)) : before;
    });
    return kept.answer;
  };

  /** Nobody has asked this page for it: once the order is made there is nothing to say. */
  const reload = () => follow((kept) => (kept.answer ? wait(() => settle(beginning, kept)) : kept));

  return {
    stage,
    answer,
    /** The answer that the page was loaded with: what its labels belong to. */
    loaded,
    channel,
    load,
    reload,
    change,
    wait,
    /** A change has not been answered yet: what is on show may not be what is settled. */
    isChanging: line.isBusy,
    /** Makes the order of what is settled by then; until it has ended nothing changes. */
    conclude: (
      order: (newest: SettleData, channel: Promise<InquiryChannel>) => Promise<'made' | 'invalid' | 'refused'>,
    ) =>
      follow(async (kept) => {
        const outcome = kept.answer ? await order(kept.answer, kept.channel) : 'refused';
        if (outcome === 'invalid') setStage('invalid');
        return outcome === 'refused' ? kept : { channel: kept.channel, end: outcome };
      }),
  };
};
