/*
 * Shows a policy as a web page. The opener names it by `type`, from which usePolicy gets the
 * address, and the title out of the same params goes to the page wrapper.
 */
import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { or, paramsOf, type Read, text } from '#/core/format/readers';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { BottomBar } from '#/ui/page/BottomBar';
import { PageWrapper } from '#/ui/page/PageWrapper';
import { WebPage } from '#/ui/web/WebPage';
import { usePolicy } from './usePolicy';

/**
 * A param left out becomes '', so usePolicy and PageWrapper get a string either way.
 */
const readParams = paramsOf({ type: or(text, ''), title: or(text, '') });

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    CommonPolicy: Read<typeof readParams>;
  }
}

/** Any policy of the platform, under the title that its opener gives. */
export const CommonPolicyScreen = ({ navigation }: ScreenProps) => {
  const { type, title } = readParams(navigation.state.params);
  const address = usePolicy(type);
  return (
    <PageWrapper title={title} navigation={navigation}>
      <BottomBar style={styles.page}>
        <WebPage address={address} scalesPageToFit />
      </BottomBar>
    </PageWrapper>
  );
};

const SIDE = getRealSize(20);

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: SIDE, paddingBottom: SIDE },
});
