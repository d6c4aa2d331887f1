import { useEffect, useEffectEvent, useState } from 'react';
import { reportBug } from '#/core/host/reportBug';
import { ErrorCode } from '#/core/http/ErrorCode';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { RouteNames } from '#/core/navigation/routeNames';
import { useIsOpen } from '#/core/page/useIsOpen';
import {
  returnSelectAddressData,
  type SettleData,
  switchAddressToLocateAddress,
} from '#/features/order-services/settle/settleView';
import { isPilotAddressUser } from '#/services/addressService';
import { useVisible } from '#/ui/dialogs/useVisible';

const prompts = {
  none: { content: '您暂无收货地址，是否添加收货地址？', agree: '去添加' },
  inaccurate: { content: '检测到您的地址可能定位不准，为便于收货请重新完善', agree: '完善地址' },
} as const;

export type AddressFault = keyof typeof prompts;

/** What keeps goods from being sent to a settlement's address; an address that is only inaccurate is none. */
export const faultOf = ({ settlePostalAddress }: SettleData): AddressFault | undefined => {
  const { receiverName, complete } = returnSelectAddressData(settlePostalAddress);
  if (!receiverName) return 'none';
  return complete ? undefined : 'inaccurate';
};

/** Asks the buyer to see to the address, and leads to where that is done. */
export const useAddressPrompt = (
  { navigate }: Pick<NavigationProp, 'navigate'>,
  answer: SettleData | undefined,
  loaded: SettleData | undefined,
) => {
  const [isShown, dialog] = useVisible();
  const [fault, setFault] = useState<AddressFault>('none');
  const isOpen = useIsOpen();

  const chooseAddress = () =>
    navigate(RouteNames.AddressList, {
      fromOrderConfirm: true,
      addressId: returnSelectAddressData(answer?.settlePostalAddress).id ?? '',
    });

  const completeAddress = () => {
    if (!answer || faultOf(answer) === 'none') chooseAddress();
    else {
      navigate(RouteNames.LocateAndUpdateAddress, {
        addressDetail: switchAddressToLocateAddress(answer.settlePostalAddress),
        isSelectedAddress: true,
        isFromOrderSettle: true,
      });
    }
  };

  const ask = (about: AddressFault) => {
    if (!isOpen()) return;
    setFault(about);
    dialog.show();
  };

  /** Some companies have to place their address exactly. Gives whether the buyer was asked to. */
  const checkAccuracy = async (settled: SettleData) => {
    const { accurate } = returnSelectAddressData(settled.settlePostalAddress);
    if (!settled.settlePostalAddress || accurate) return false;
    const isPilot = await isPilotAddressUser().then(
      ({ errorCode, data }) => errorCode === ErrorCode.SUCCESS && data?.isAddressPilot === true,
      (failure) => {
        reportBug(failure);
        return false;
      },
    );
    if (isPilot) ask(faultOf(settled) ?? 'inaccurate');
    return isPilot;
  };
  const checkLoaded = useEffectEvent(checkAccuracy);
  useEffect(() => {
    if (loaded) checkLoaded(loaded);
  }, [loaded]);

  // The address may have been changed since it was asked about.
  const { accurate: isAccurate } = returnSelectAddressData(answer?.settlePostalAddress);
  const isSound = isAccurate && answer && !faultOf(answer);
  const { content, agree } = prompts[fault];
  return {
    chooseAddress,
    completeAddress,
    ask,
    checkAccuracy,
    prompt: {
      visible: isShown && !isSound,
      hideModal: dialog.hide,
      content,
      buttons: [{ text: '取消' }, { text: agree, onPress: completeAddress }],
    },
  };
};
