/*
 * Fills a white page with the web page at the given address; finding that address and setting any
 * title is left to the caller.
 */
import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ViewColor } from '#/theme/palette';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { WebPage } from '#/ui/web/WebPage';

/** A policy under the host's own title bar, or under none. */
export const PlainPolicy = ({ address }: { address: string }) => (
  <SafeAreaContainer style={styles.page}>
    <WebPage address={address} scalesPageToFit style={styles.web} />
  </SafeAreaContainer>
);

/**
 * Used at the sides and below, while the top stays flush.
 */
const SIDE = getRealSize(20);

const styles = StyleSheet.create({
  page: { backgroundColor: ViewColor.ZU_WHITE },
  web: { marginHorizontal: SIDE, marginBottom: SIDE },
});
