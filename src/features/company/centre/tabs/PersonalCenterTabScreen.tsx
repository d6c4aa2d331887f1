import { StyleSheet, View } from 'react-native';
import { UserRole } from '#/core/constants/enumerations';
import { PERSONAL_CENTER } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { formatPhone } from '#/core/format/phoneAndCard';
import { type NativeUserInfo, useUserInfo } from '#/core/host/userInfo';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { RouteNames } from '#/core/navigation/routeNames';
import { ACCENT, TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { ActionItem, ActionPanel } from './ActionItem';
import { CancellationByPhone } from './CancellationByPhone';
import { CentrePage } from './CentrePage';
import { LogoutItem } from './LogoutItem';
import { UserBadge, UserName } from './UserTexts';
import { VersionItem } from './VersionItem';

const UserInfo = ({ userName, labelName, company, cellphone }: NativeUserInfo) => (
  <>
    <View style={styles.line}>
      <UserName>{userName}</UserName>
      <UserBadge>{labelName}</UserBadge>
      {company?.companyName ? (
        <View style={styles.rest}>
          <Text numberOfLines={1} style={styles.company}>
            {company.companyName}
          </Text>
        </View>
      ) : null}
    </View>
    <Text style={styles.phone}>{formatPhone(cellphone)}</Text>
  </>
);

/** The personal centre of accounts of the older kind. */
export const PersonalCenterTabScreen = ({ navigation }: ScreenProps) => {
  const { userInfo } = useUserInfo();
  const { roleId, companyId = '' } = userInfo;
  return (
    <CentrePage
      navigation={navigation}
      avatar={userInfo.avatar}
      headerHeight={getRealSize(426)}
      user={<UserInfo {...userInfo} />}
    >
      <ActionPanel>
        {roleId === UserRole.COMPANY_ADMIN ? (
          <ActionItem
            title={PERSONAL_CENTER.employeeManagement}
            onPress={() => navigation.navigate(RouteNames.EmployeeList, { companyId })}
          />
        ) : null}
        <ActionItem
          title={PERSONAL_CENTER.userAgreement}
          onPress={() => navigation.navigate(RouteNames.PrivacyPolicy)}
        />
        <VersionItem />
      </ActionPanel>
      <ActionPanel>
        <LogoutItem />
        <CancellationByPhone />
      </ActionPanel>
    </CentrePage>
  );
};

const ROUNDING = getRealSize(22);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(12) },
  // The company is the longest by far, and the first to be cut.
  rest: { flex: 1, alignItems: 'flex-end', minWidth: getRealSize(160) },
  company: {
    maxWidth: '100%',
    paddingHorizontal: getRealSize(16),
    borderTopLeftRadius: ROUNDING,
    borderBottomLeftRadius: ROUNDING,
    overflow: 'hidden',
    fontSize: getRealSize(24),
    lineHeight: getRealSize(44),
    color: TextColor.TITLE_WHITE,
    backgroundColor: ACCENT,
  },
  phone: { fontSize: getRealSize(28), color: TextColor.COLOR_646566 },
});
