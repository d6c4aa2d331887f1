import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { EmployeeItem } from '#/features/company/staff/EmployeeItem';
import type { CompanyUser } from '#/features/company/staff/staffService';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { type ItemType, VelkEmployeeItemType } from './accountRows';

type Act = (userLoginId: string, userName?: string) => void;
type Props = {
  data: CompanyUser;
  type?: ItemType;
  isLast: boolean;
  onDelete: Act;
  onReject: Act;
  onAgree: Act;
};

/** An account of the garage, or an application for one. Nobody deletes their own. */
export const VelkEmployeeItem = ({
  data: { userLoginId, userName, contactNumber, roles, isSelf },
  type = VelkEmployeeItemType.VelkEmployeeItemTypeDefault,
  isLast,
  onDelete,
  onReject,
  onAgree,
}: Props) => {
  const [role] = roles;
  const isWaiting = type === VelkEmployeeItemType.VelkEmployeeItemTypeApprove;
  return (
    <EmployeeItem
      userName={userName}
      cellphone={contactNumber}
      badge={role && (role.roleName || '-')}
      isLast={isLast}
      onDelete={isWaiting || isSelf ? undefined : () => onDelete(userLoginId, userName)}
    >
      {isWaiting ? (
        <>
          <ZuButton
            type="lightGray"
            text="拒绝"
            onPress={() => onReject(userLoginId, userName)}
            style={styles.button}
          />
          <ZuButton text="通过" onPress={() => onAgree(userLoginId, userName)} style={styles.button} />
        </>
      ) : null}
    </EmployeeItem>
  );
};

const styles = StyleSheet.create({
  button: {
    width: getRealSize(112),
    height: getRealSize(60),
    marginLeft: getRealSize(16),
    borderRadius: getRealSize(30),
    fontSize: getRealSize(26),
  },
});
