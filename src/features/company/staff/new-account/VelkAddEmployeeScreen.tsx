import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { PERSONAL_CENTER } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { PostField } from '#/features/company/staff/PostField';
import { StaffForm, StaffInput } from '#/features/company/staff/StaffForm';
import { getShopRoleInfo } from '#/features/company/staff/staffService';
import { SettingImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { type AccountFields, useNewAccount } from './useNewAccount';

const getRoles = async () => {
  const { data } = await getShopRoleInfo();
  return (data?.roles ?? []).map(({ roleId, roleName }) => ({ id: roleId, name: roleName }));
};

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    /** The platform knows the garage by its user, too. */
    VelkAddEmployee: { companyId: string };
  }
}

/** Creates an account for somebody new in the garage. */
export const VelkAddEmployeeScreen = ({ navigation }: ScreenProps) => {
  const [account, setAccount] = useState<AccountFields>({ userLoginName: '', contactNumber: '', password: '' });
  const [roleId, setRoleId] = useState<string>();
  const [secureTextEntry, setSecureTextEntry] = useState(true);
  const { submit, stage, isFixed } = useNewAccount(roleId ?? '', navigation.goBack);
  const { userLoginName, contactNumber, password } = account;

  return (
    <StaffForm
      navigation={navigation}
      isComplete={Boolean(userLoginName && contactNumber && password && roleId)}
      onConfirm={() => submit(account)}
      stage={stage}
    >
      <StaffInput
        label={PERSONAL_CENTER.addEmployeeName}
        placeholder={PERSONAL_CENTER.addEmployeeNamePlaceholder}
        maxLength={26}
        filterEmoji
        editable={!isFixed}
        value={userLoginName}
        onChangeText={(typed) => setAccount({ ...account, userLoginName: typed })}
      />
      <StaffInput
        label={PERSONAL_CENTER.addEmployeePhone}
        placeholder={PERSONAL_CENTER.addEmployeePhonePlaceholder}
        type="mobile"
        maxLength={11}
        editable={!isFixed}
        value={contactNumber}
        onChangeText={(typed) => setAccount({ ...account, contactNumber: typed })}
      />
      <StaffInput
        label={PERSONAL_CENTER.passwordName}
        placeholder={PERSONAL_CENTER.passwordNamePlaceholder}
        type="password"
        secureTextEntry={secureTextEntry}
        editable={!isFixed}
        value={password}
        onChangeText={(typed) => setAccount({ ...account, password: typed })}
      >
        <Touchable
          isPreventDouble={false}
          aria-label={secureTextEntry ? '显示密码' : '隐藏密码'}
          onPress={() => setSecureTextEntry(!secureTextEntry)}
          style={styles.eye}
        >
          <Image
            source={secureTextEntry ? SettingImage.eyeOpenIcon : SettingImage.eyeCloseIcon}
            resizeMode="contain"
            style={styles.eyeIcon}
          />
        </Touchable>
      </StaffInput>
      <PostField getPosts={getRoles} chosenId={roleId} onChoose={setRoleId} />
    </StaffForm>
  );
};

const styles = StyleSheet.create({
  eye: { alignItems: 'flex-end', justifyContent: 'center', width: getRealSize(72), height: getRealSize(88) },
  eyeIcon: { width: getRealSize(40), height: getRealSize(40) },
});
