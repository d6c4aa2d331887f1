import { StyleSheet, View } from 'react-native';
import { PERSONAL_CENTER } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { ViewColor } from '#/theme/palette';
import { PageWrapper } from '#/ui/page/PageWrapper';
import { WebPage } from '#/ui/web/WebPage';
import { usePolicy } from './usePolicy';

/** How the platform deals with what it knows of its users. */
export const PrivacyPolicyScreen = ({ navigation }: ScreenProps) => {
  const address = usePolicy('INSURANCE_ACCIDENT_PRIVACY');
  return (
    <PageWrapper title={PERSONAL_CENTER.privacyPolicy} navigation={navigation}>
      <View style={styles.box}>
        <WebPage address={address} scalesPageToFit />
      </View>
    </PageWrapper>
  );
};

const styles = StyleSheet.create({
  box: {
    flex: 1,
    paddingHorizontal: getRealSize(24),
    borderRadius: getRealSize(20),
    overflow: 'hidden',
    backgroundColor: ViewColor.ZU_WHITE,
  },
});
