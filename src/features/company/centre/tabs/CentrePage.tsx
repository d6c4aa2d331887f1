import type { ReactNode } from 'react';
import { Image, ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { getStatusBarHeight } from '#/core/device/insets';
import { isAndroid } from '#/core/device/platform';
import { getRealSize } from '#/core/device/size';
import { EnvConfig } from '#/core/host/EnvConfig';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { RouteNames } from '#/core/navigation/routeNames';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage, PersonalCenterImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { AndroidStatusBar } from '#/ui/page/AndroidStatusBar';
import { Avatar } from '#/ui/pictures/Avatar';
import { Text } from '#/ui/text/Text';

type Props = {
  navigation: Pick<NavigationProp, 'navigate'>;
  avatar: string | undefined;
  /** Of the picture behind the user; long texts make it higher. */
  headerHeight: number;
  /** Who the user is, beside the portrait. */
  user: ReactNode;
  /** The panels, which begin on the lower edge of the picture. */
  children: ReactNode;
};

/** The tab of a user's own things: who they are, what they can do, and under which number the app is filed. */
export const CentrePage = ({ navigation, avatar, headerHeight, user, children }: Props) => {
  const openFilingPortal = () =>
    navigation.navigate(RouteNames.Browser, {
      title: '工业和信息化部政务服务平台',
      location: EnvConfig.filingPortal,
    });
  return (
    <ScrollView bounces={false} style={styles.page} contentContainerStyle={styles.content}>
      <AndroidStatusBar backgroundColor="transparent" barStyle="dark-content" />
      <ImageBackground
        source={PersonalCenterImage.headerBgImage}
        resizeMode="cover"
        style={[styles.header, { minHeight: headerHeight }]}
      >
        <Avatar uri={avatar} size={AVATAR} />
        <View style={styles.user}>{user}</View>
      </ImageBackground>
      <View style={styles.panels}>{children}</View>
      <Touchable onPress={openFilingPortal} style={styles.filing}>
        <Text style={styles.filingText}>{`ICP备案号：${EnvConfig.filingNumber ?? ''}`}</Text>
        <Image source={CommonImage.arrowRight} resizeMode="contain" style={styles.arrow} />
      </Touchable>
    </ScrollView>
  );
};

const OVERLAP = getRealSize(100);
const AVATAR = getRealSize(140);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ViewColor.DEFAULT_BACKGROUND },
  content: { flexGrow: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: getStatusBarHeight(),
    paddingBottom: OVERLAP,
    paddingLeft: getRealSize(24),
  },
  user: { flex: 1, gap: getRealSize(12), marginLeft: getRealSize(24), paddingVertical: getRealSize(20) },
  panels: { marginTop: -OVERLAP },
  filing: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: getRealSize(4),
    marginTop: 'auto',
    marginBottom: getRealSize(isAndroid ? 140 : 200),
    padding: getRealSize(16),
  },
  filingText: { fontSize: getRealSize(24), color: TextColor.COLOR_969799 },
  arrow: { width: getRealSize(22), height: getRealSize(23) },
});
