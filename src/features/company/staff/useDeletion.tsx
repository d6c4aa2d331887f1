import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSubmit } from '#/core/async/useSubmit';
import { PERSONAL_CENTER } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpError, sayRefusal } from '#/core/http/handleHttpError';
import { wasRefused } from '#/core/http/refusals';
import { ACCENT, TextColor } from '#/theme/palette';
import { useConfirm } from '#/ui/dialogs/useConfirm';
import { Text } from '#/ui/text/Text';
import type { delCompanyUser, delectEmployee } from './staffService';

const FAILED = '删除账号失败';

const sayFailed = (failure: unknown) => {
  handleHttpError(failure, () => Toast.info(FAILED));
  if (!wasRefused(failure)) emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST);
};

/** Deletes somebody's account once that is confirmed. Its `dialog` asks. */
export const useDeletion = (remove: typeof delCompanyUser | typeof delectEmployee) => {
  const [deleteName, setDeleteName] = useState('');
  const [DeleteConfirm, confirm] = useConfirm();
  /** They stay in the list until that has been read again. */
  const gone = useRef(new Set<string>());
  const { submit } = useSubmit(
    async (id: string) => {
      const answer = await remove(id);
      if (answer.errorCode !== ErrorCode.SUCCESS) {
        sayRefusal(answer, FAILED);
      } else if (answer.data?.isSuccess) {
        gone.current.add(id);
        Toast.info('删除账号成功');
        emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST);
      } else {
        Toast.info(FAILED);
      }
    },
    { staysOpen: true, onFailure: sayFailed },
  );

  const ask = (id: string, userName = '') => {
    if (gone.current.has(id)) return;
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
