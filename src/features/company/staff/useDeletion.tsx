import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSubmit } from '#/core/async/useSubmit';
import { PERSONAL_CENTER } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { sayRefusal } from '#/core/http/handleHttpError';
import { ACCENT, TextColor } from '#/theme/palette';
import { useConfirm } from '#/ui/dialogs/useConfirm';
import { Text } from '#/ui/text/Text';
import { sayUnchanged } from './sayUnchanged';
import type { delCompanyUser, delectEmployee } from './staffService';

const FAILED = '删除账号失败';

type Way = {
  remove: typeof delCompanyUser | typeof delectEmployee;
  /** Whether somebody of this id is in the staff by now, as the platform has it. */
  isThere: (id: string) => Promise<boolean>;
  /** Takes them out of the list on show, which may not be readable again. */
  takeOut: (id: string) => void;
};

/** Deletes somebody's account once that is confirmed. Its `dialog` asks. */
export const useDeletion = ({ remove, isThere, takeOut }: Way) => {
  const [deleteName, setDeleteName] = useState('');
  const [DeleteConfirm, confirm] = useConfirm();
  const { submit } = useSubmit(
    async (id: string) => {
      const answer = await remove(id);
      const isSuccess = answer.errorCode === ErrorCode.SUCCESS && answer.data?.isSuccess === true;
      // After a try whose answer was lost there is nobody left to delete.
      if (isSuccess || !(await isThere(id).catch(() => true))) {
        takeOut(id);
        Toast.info('删除账号成功');
        emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST);
      } else if (answer.errorCode === ErrorCode.SUCCESS) {
        Toast.info(FAILED);
      } else {
        sayRefusal(answer, FAILED);
      }
    },
    { staysOpen: true, onFailure: (failure) => sayUnchanged(failure, FAILED) },
  );

  const ask = (id: string, userName = '') => {
    setDeleteName(userName);
    confirm.show({
      onConfirm: () => {
        confirm.hide();
        submit(id);
      },
    });
  };
  const dialog = (
    <DeleteConfirm
      title={PERSONAL_CENTER.deleteConfirmTitle}
      content={
        <Text style={styles.content}>
          {PERSONAL_CENTER.deleteConfirmLeft}
          <Text style={styles.name}>{deleteName}</Text>
          {PERSONAL_CENTER.deleteConfirmRight}
        </Text>
      }
    />
  );
  return { ask, dialog };
};

const styles = StyleSheet.create({
  content: {
    marginTop: getRealSize(28),
    marginBottom: getRealSize(70),
    fontSize: getRealSize(32),
    textAlign: 'center',
    color: TextColor.COLOR_2A2A2B,
  },
  name: { color: ACCENT },
});
