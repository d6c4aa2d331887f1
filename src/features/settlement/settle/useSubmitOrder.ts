import { useState } from 'react';
import { useSettled } from '#/core/async/useSettled';
import { useSubmit } from '#/core/async/useSubmit';
import { PaymentToScreen } from '#/core/constants/orders';
import { LifecycleEventName } from '#/core/events/LifecycleEventName';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { needsData } from '#/core/http/answerOf';
import { ErrorCode, NewInquirySubmitOrderErrorCode } from '#/core/http/ErrorCode';
import { handleHttpErrorV2 } from '#/core/http/handleHttpError';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { ExtraRouteNames, RouteNames } from '#/core/navigation/routeNames';
import { useArrival } from '#/core/page/useArrival';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { useIsOpen } from '#/core/page/useIsOpen';
import {
  type BuyerRemark,
  continueSubmitOrderParams,
  type InquiryChannel,
} from '#/features/order-services/settle/settleRequests';
import { type SubmitErrorMessage, submitOrder } from '#/features/order-services/settle/settleService';
import { BusinessUnitType } from '#/features/order-services/settle/settleTypes';
import type { SettleData } from '#/features/order-services/settle/settleView';
import { bindZizavAccount, EPointBindType } from '#/features/settlement/pointsService';
import { endingCodes, type Remedy } from '#/features/settlement/refusal/refusals';
import { sayChanged } from '#/features/settlement/sayChanged';
import { handleNavigateQualification } from '#/services/handleNavigateQualification';
import { useVisible } from '#/ui/dialogs/useVisible';
import { refresh } from './settleChanges';
import { faultOf, type useAddressPrompt } from './useAddressPrompt';
import { LONG, MAY_BE_MADE, NOT_SUBMITTED, useLostOrder } from './useLostOrder';
import { useOrdered } from './useOrdered';
import { ORDER_MADE, type useSettlement } from './useSettlement';

type Options = {
  navigation: NavigationProp;
  settlement: ReturnType<typeof useSettlement>;
  address: ReturnType<typeof useAddressPrompt>;
  remarks: BuyerRemark[];
  /** The buyer agrees to an account at a parts maker's points platform. */
  opensAccount: boolean;
  /** Brings a store in sight. */
  showStore: (position: number) => void;
};

const AFTER_SIGNING = 500;

/** The first store whose goods have no way to travel yet. */
const withoutLogistics = ({ validGroups }: SettleData) =>
  validGroups.findIndex(
    ({ stations }) =>
      stations && (stations.length === 0 || stations.some(({ defaultValue }) => defaultValue.length === 0)),
  );

/** Makes the order, and leads on to its payment or to what keeps it from being made. */
export const useSubmitOrder = ({ navigation, settlement, address, remarks, opensAccount, showStore }: Options) => {
  const { wait, isChanging, conclude, change } = settlement;
  const [refusal, setRefusal] = useState<{ code: string; message: SubmitErrorMessage }>({
    code: '',
    message: { vars: [] },
  });
  const [isRefusalShown, dialog] = useVisible();
  const [readsContract, contract] = useVisible();
  const { isOrdered, noteOrdered } = useOrdered();
  const arrive = useArrival();
  const isOpen = useIsOpen();
  const lost = useLostOrder();

  /** Whether the buyer has to see to something first; if so it is said what. */
  const isHeldUp = async (order: SettleData) => {
    const fault = faultOf(order);
    if (fault) {
      address.ask(fault);
      return true;
    }
    const position = withoutLogistics(order);
    if (position >= 0) {
      showStore(position);
      Toast.info('请选择物流');
      return true;
    }
    return address.checkAccuracy(order);
  };

  const toCashier = (orderIds: string[] | undefined, channel: string = BusinessUnitType.COMMON_INQUIRY) => {
    const orderSuccess = orderIds?.map((orderId) => ({ orderId, channel }));
    return arrive(ExtraRouteNames.SubmitOrderResult, {
      submitOrderData: { isResult: true, resultData: { ...(orderSuccess && { orderSuccess }), isPilot: true } },
      toScreen: PaymentToScreen.SubmitOrderResultScreen,
    });
  };

  const makeOrder = async (order: SettleData, channel: Promise<InquiryChannel>) => {
    if (await isHeldUp(order)) return 'refused';
    const known = await channel;
    // Who has left by now doesn't want it.
    if (!isOpen()) return 'refused';
    const answer = needsData(await submitOrder(continueSubmitOrderParams(order, remarks, known)));
    const { data } = answer;
    if (answer.errorCode !== ErrorCode.SUCCESS || !data) {
      handleHttpErrorV2(answer, () => Toast.fail(answer.message || NOT_SUBMITTED));
      return 'refused';
    }
    lost.hear();
    if (data.isSuccess) {
      if (opensAccount) bindZizavAccount(EPointBindType.AUTO).catch(reportBug);
      noteOrdered(order);
      const isPayable = await toCashier(data.orderIds, order.businessUnit);
      if (!isPayable) Toast.info(ORDER_MADE, LONG);
      return 'made';
    }
    const { code = '', message: reason = { vars: [] } } = data;
    // An earlier answer was lost.
    if (code === NewInquirySubmitOrderErrorCode.AleadySubmitOrder) noteOrdered(order);
    if (endingCodes.includes(code)) return 'invalid';
    setRefusal({ code, message: reason });
    dialog.show();
    return 'refused';
  };

  const refuse = (failure: unknown) => {
    lost.sayFailed(failure);
    return 'refused' as const;
  };

  const { submit } = useSubmit(
    () => {
      const isSeen = !isChanging();
      return wait(() =>
        conclude(async (order, channel) => {
          if (isSeen) return makeOrder(order, channel).catch(refuse);
          // The button was pressed before the buyer could see what came of the last change.
          sayChanged();
          return 'refused';
        }),
      );
    },
    { overlay: false, staysOpen: true },
  );
  const submitSoon = useSettled(submit, AFTER_SIGNING);

  useDeviceEvent(
    LifecycleEventName.NAVIGATION_APPEAR,
    (page) => {
      if (!readsContract || page?.moduleName !== ExtraRouteNames.NewInquiryOrderConfirm) return;
      contract.hide();
      dialog.show();
    },
    { heardBy: 'newest' },
  );

  const refreshSettlement = () => change(refresh);
  const remedies: Record<Remedy, () => void> = {
    certification: () => handleNavigateQualification({ navigate: arrive }),
    // Assumed: the invoice profile is entered elsewhere; the host has told of no page for it.
    invoice: () => undefined,
    address: address.completeAddress,
  };

  return {
    isOrdered,
    /** What a buyer has to know who might order anew. */
    orderNote: (isOrdered && ORDER_MADE) || (lost.isUnsure && MAY_BE_MADE) || undefined,
    onSubmitOrder: () => {
      submitSoon.cancel();
      submit();
    },
    refusal: {
      ...refusal,
      visible: isRefusalShown,
      hideModal: dialog.hide,
      onRemedy: (remedy: Remedy) => remedies[remedy](),
      onHandleRefresh: refreshSettlement,
      onSeeContract: (title: string, location: string) => {
        contract.show();
        dialog.hide();
        navigation.navigate(RouteNames.Browser, { title, location });
      },
      onSigned: () => {
        Toast.info('签约成功');
        dialog.hide();
        submitSoon();
      },
      onDeclined: (isAll: boolean) => {
        dialog.hide();
        if (isAll) {
          Toast.info('未同意协议，商品已清空，已为您返回上一页', 2.5);
          navigation.goBack();
        } else refreshSettlement();
      },
    },
  };
};
