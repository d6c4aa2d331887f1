import { StyleSheet, View } from 'react-native';
import { PERSONAL_CENTER } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { formatPhone } from '#/core/format/phoneAndCard';
import { type NativeUserInfo, useUserInfo } from '#/core/host/userInfo';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { ExtraRouteNames, RouteNames } from '#/core/navigation/routeNames';
import { UserPosition } from '#/features/company/staff/staffService';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { ActionItem, ActionPanel } from './ActionItem';
import { CentrePage } from './CentrePage';
import { LogoutItem } from './LogoutItem';
import { UserBadge, UserName } from './UserTexts';
import { VersionItem } from './VersionItem';

const UserInfo = ({ userName, cellphone, roles = [], companyName, actualAddress }: NativeUserInfo) => (
  <>
    <View style={styles.line}>
      <UserName>{userName}</UserName>
      <Text style={styles.phone}>{formatPhone(cellphone)}</Text>
      <UserBadge>{roles[0]?.roleName}</UserBadge>
    </View>
    {companyName ? <Text style={styles.text}>{companyName}</Text> : null}
    {actualAddress ? (
      <Text numberOfLines={5} style={styles.text}>
        {actualAddress}
      </Text>
    ) : null}
  </>
);

/** The personal centre. */
export const MineTabScreen = ({ navigation }: ScreenProps) => {
  const { userInfo } = useUserInfo();
  const { position, companyId = '' } = userInfo;
  return (
    <CentrePage
      navigation={navigation}
      avatar={userInfo.avatar}
      headerHeight={getRealSize(474)}
      user={<UserInfo {...userInfo} />}
    >
      <ActionPanel>
        {position === UserPosition.MANAGER ? (
          <ActionItem
            title={PERSONAL_CENTER.employeeManagement}
            onPress={() => navigation.navigate(RouteNames.VelkEmployeeList, { companyId })}
          />
        ) : null}
        <ActionItem
          title={PERSONAL_CENTER.addressList}
          onPress={() => navigation.navigate(RouteNames.AddressList, { fromScreen: 'Settings' })}
        />
        <ActionItem
          title={PERSONAL_CENTER.reviewUserAgreement}
          onPress={() => navigation.navigate(RouteNames.PrivacyPolicy)}
        />
        <ActionItem
          title={PERSONAL_CENTER.invitationCode}
          onPress={() => navigation.navigate(ExtraRouteNames.InvitationCode)}
        />
        <VersionItem />
      </ActionPanel>
      <ActionPanel>
        <LogoutItem />
        <ActionItem
          title={PERSONAL_CENTER.accountCacellation}
          hideBottomLine
          onPress={() => navigation.navigate(ExtraRouteNames.AccountCancellation)}
        />
      </ActionPanel>
    </CentrePage>
  );
};

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: getRealSize(12),
    paddingRight: getRealSize(24),
  },
  phone: { fontSize: getRealSize(28), color: TextColor.COLOR_2A2A2B },
  text: {
    paddingRight: getRealSize(24),
    fontSize: getRealSize(26),
    lineHeight: getRealSize(36),
    color: TextColor.COLOR_646566,
  },
});
