import { useEffect, useRef, useState } from 'react';
import { useSubmit } from '#/core/async/useSubmit';
import { flag, paramsOf, type Read } from '#/core/format/readers';
import { Logger } from '#/core/host/Logger';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { sayFailure } from '#/core/http/handleHttpError';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { useShown } from '#/core/page/useShown';
import { useWaiting } from '#/core/page/useWaiting';
import { creditRemind } from '#/services/agreementService';
import { createPerferences, getPerferences } from '#/services/preferenceService';
import { useAppDispatch } from '#/store/AppStore';
import { updateQualificationInfo } from '#/store/userActions';

const readParams = paramsOf({ creditRemind: flag });

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    QualificationList: Read<typeof readParams>;
  }
}

const IS_APPLY_PARTY_CREDIT = 'IS_APPLY_PARTY_CREDIT';
const applied = { key: IS_APPLY_PARTY_CREDIT, name: '是否点击过个人中心页的立即申请按钮', value: 'yes' };

/** Notes for the host's pages that the user has asked for credit. */
const rememberApplication = async () => {
  try {
    const { errorCode, data } = await getPerferences(IS_APPLY_PARTY_CREDIT);
    if (errorCode === ErrorCode.SUCCESS && data?.perferences.length === 0) await createPerferences(applied);
  } catch (failure) {
    Logger.warn('存储授信申请失败', failure);
  }
};

/** Reads the states at every showing of the page. `remind` asks the garage's manager for credit. */
export const useHub = (navigation: NavigationProp) => {
  const dispatch = useAppDispatch();
  const wait = useWaiting();
  /** Absent until the first answer. */
  const [isKnown, setKnown] = useState<boolean>();
  // The page was opened to ask for credit: that is done once, however often the page shows.
  const isReminderDue = useRef(readParams(navigation.state.params).creditRemind === true);

  const { submit: remind } = useSubmit(
    async () => {
      const { success } = await creditRemind();
      Toast.info(success ? '消息已成功发送\n客户经理会尽快与您联系' : '发送消息给客户经理失败');
    },
    { overlay: false, staysOpen: true, onFailure: (failure) => sayFailure(failure, '发送消息给客户经理失败') },
  );

  const read = async () => {
    const isNew = await wait(() => dispatch(updateQualificationInfo()));
    setKnown((wasKnown) => wasKnown || isNew);
    if (!isReminderDue.current) return;
    isReminderDue.current = false;
    navigation.setParams({ creditRemind: false });
    await remind();
    await rememberApplication();
  };
  // The host may tell of the first showing before there is a page to hear it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: read once as the page opens
  useEffect(() => {
    read();
  }, []);
  useShown(read);

  return { remind, read, isError: isKnown === false };
};
