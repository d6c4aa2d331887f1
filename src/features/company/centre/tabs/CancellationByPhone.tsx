import { PERSONAL_CENTER } from '#/core/constants/texts';
import { formatPhone } from '#/core/format/phoneAndCard';
import { CallAlert } from '#/ui/dialogs/CallAlert';
import { useConfirm } from '#/ui/dialogs/useConfirm';
import { useVisible } from '#/ui/dialogs/useVisible';
import { ActionItem } from './ActionItem';

/** Hyphens group a number already. */
const inGroups = (contactNumber: string) => (contactNumber.includes('-') ? contactNumber : formatPhone(contactNumber));

/** Accounts of the older kind are cancelled by the platform's people, on the phone. */
export const CancellationByPhone = () => {
  const [CancellationConfirm, confirm] = useConfirm();
  const [isCallOffered, call] = useVisible();
  const offerCall = () => {
    call.show();
    confirm.hide();
  };
  return (
    <>
      <ActionItem
        title={PERSONAL_CENTER.accountCacellation}
        hideBottomLine
        onPress={() => confirm.show({ onConfirm: offerCall })}
      />
      <CancellationConfirm
        title={PERSONAL_CENTER.accountCacellation}
        content={PERSONAL_CENTER.accountCacellationContent}
      />
      <CallAlert
        visible={isCallOffered}
        onClose={call.hide}
        title={PERSONAL_CENTER.accountCacellation}
        textOf={(contactNumber) => `拨打电话${inGroups(contactNumber)}联系客服`}
        buttonText={PERSONAL_CENTER.accountCacellationBtn}
      />
    </>
  );
};
