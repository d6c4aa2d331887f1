import { useState } from 'react';
import { useSubmit } from '#/core/async/useSubmit';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { dataOf } from '#/core/http/answerOf';
import { isToldByHost } from '#/core/http/refusals';
import { type SubmitErrorMessage, signHSContract } from '#/features/order-services/settle/settleService';
import { useVisible } from '#/ui/dialogs/useVisible';
import {
  declinedListOf,
  getContractSettleItemIds,
  IType,
  type ListType,
  parseMessageToContractData,
  signTypeOf,
} from './contract';
import { NewContractProductModal } from './NewContractProductModal';
import { SignContractModal } from './SignContractModal';

type Props = {
  visible: boolean;
  message: SubmitErrorMessage;
  fromScreen: string;
  onPressContract: (title: string, location: string) => void;
  onSigned: () => void;
  /** The platform has taken the parts out of the order: all of it, or some. */
  onDeclined: (isAll: boolean) => void;
};

/** Tells the platform what the buyer has decided, and gives whether it is recorded. Says so when it is not. */
const decide = async (decision: Parameters<typeof signHSContract>[0]) => {
  const isRecorded = await signHSContract(decision)
    .then((answer) => dataOf(answer).isSuccess === true)
    .catch((failure) => {
      reportBug(failure);
      return isToldByHost(failure) ? undefined : false;
    });
  if (isRecorded === false) Toast.info(decision.isAgreeSign ? '签约失败，请稍后重试' : '提交失败，请稍后重试');
  return isRecorded;
};

/** Some parts are sold only under a contract with their supplier: the buyer signs it, or does without them. */
export const HsSignModal = ({ visible, message, fromScreen, onPressContract, onSigned, onDeclined }: Props) => {
  const contract = parseMessageToContractData(message);
  const { contractName, contractUrl, isAllNeedSign, stores } = contract;
  const [isListShown, list] = useVisible();
  const [type, setType] = useState<ListType>(IType.view);
  // Opened again it begins with the question.
  if (!visible && isListShown) list.hide();
  const showList = (wanted: ListType) => {
    setType(wanted);
    list.show();
  };

  const { submit: sign } = useSubmit(
    async (isAgreeSign: boolean) => {
      const isRecorded = await decide({
        isAgreeSign,
        settleItemIds: getContractSettleItemIds(message),
        signType: signTypeOf(fromScreen),
      });
      if (isRecorded && isAgreeSign) onSigned();
      else if (isRecorded) onDeclined(isAllNeedSign);
    },
    { staysOpen: true },
  );

  return (
    <>
      <SignContractModal
        visible={visible && !isListShown}
        contract={contract}
        onAgree={() => sign(true)}
        onDisAgree={() => showList(declinedListOf(fromScreen))}
        onCheckProducts={() => showList(IType.view)}
        onPressContract={() => onPressContract(contractName, contractUrl)}
      />
      <NewContractProductModal
        visible={visible && isListShown}
        productList={stores}
        type={type}
        onBack={list.hide}
        onSure={() => sign(false)}
      />
    </>
  );
};
