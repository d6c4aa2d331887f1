import { PERSONAL_CENTER } from '#/core/constants/texts';
import { NativeUtil } from '#/core/host/NativeUtil';
import { reportBug } from '#/core/host/reportBug';
import { useConfirm } from '#/ui/dialogs/useConfirm';
import { ActionItem } from './ActionItem';

/** Signs out, once that is confirmed. What the user left open is the host's to close. */
export const LogoutItem = () => {
  const [LogoutConfirm, confirm] = useConfirm();
  const logout = () => NativeUtil.dispatchNativeLogout().then(confirm.hide, reportBug);
  return (
    <>
      <ActionItem title={PERSONAL_CENTER.logout} onPress={() => confirm.show({ onConfirm: logout })} />
      <LogoutConfirm title={PERSONAL_CENTER.logout} content={PERSONAL_CENTER.logoutContent} />
    </>
  );
};
