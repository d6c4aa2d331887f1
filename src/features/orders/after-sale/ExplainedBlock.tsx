import { Children, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AutoTest } from '#/core/constants/AutoTest';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { AfterSaleImage } from '#/theme/pictures';
import { Gradient } from '#/ui/pictures/Gradient';
import { Text } from '#/ui/text/Text';

/** A tag's fill (two colours run into one another), its text, and its outline where it has one. */
const tagLooks = {
  brand: { colors: ['#F4604E', TextColor.RED_E83A3A], color: TextColor.TITLE_WHITE },
  channel: { colors: ['#6C6257', '#4C4239'], color: TextColor.YELLOW_FFE7C8 },
  certification: { colors: ['transparent', 'transparent'], color: TextColor.COLOR_4F85FF, borderColor: '#96B5FF' },
  picture: { colors: ['#F0FFED', '#F0FFED'], color: TextColor.GREEN_TEXT, borderColor: TextColor.GREEN_TEXT },
  red: { colors: [ViewColor.ZU_WHITE, ViewColor.ZU_WHITE], color: TextColor.RED_E51E1E, borderColor: '#FF8C8F' },
  blue: { colors: [ViewColor.ZU_WHITE, ViewColor.ZU_WHITE], color: TextColor.COLOR_4F85FF, borderColor: '#B6CCFF' },
} as const;

type Props = {
  look: keyof typeof tagLooks;
  tagText: string;
  title?: string;
  /** The paragraph below: text, and links as texts of their own. */
  children?: ReactNode;
};

/** A label or a service by its tag, and what it means. */
export const ExplainedBlock = ({ look, tagText, title, children }: Props) => {
  const { colors, color, ...outline } = tagLooks[look];
  return (
    <View style={styles.block}>
      <View style={styles.top}>
        {tagText ? (
          <Gradient
            colors={colors}
            style={[
              styles.tag,
              title ? styles.besideTitle : null,
              'borderColor' in outline ? [styles.outlined, outline] : null,
            ]}
          >
            <Text numberOfLines={1} style={[styles.tagText, { color }]}>
              {tagText}
            </Text>
          </Gradient>
        ) : null}
        {title ? (
          <Text accessibilityLabel={AutoTest.ids.inquiry_afterthatContentTitle_text} style={styles.title}>
            {title}
          </Text>
        ) : null}
      </View>
      {Children.toArray(children).some(Boolean) ? (
        <Text accessibilityLabel={AutoTest.ids.inquiry_afterthatContent_text} style={styles.describe}>
          {children}
        </Text>
      ) : null}
    </View>
  );
};

export const HeaderView = ({ title }: { title: string }) => (
  <View style={styles.header}>
    <Image source={AfterSaleImage.bianzu} style={styles.ornament} />
    <Text accessibilityRole="header" style={styles.headerText}>
      {title}
    </Text>
    <Image source={AfterSaleImage.bianzu} style={styles.ornament} />
  </View>
);

const styles = StyleSheet.create({
  block: {
    paddingHorizontal: getRealSize(24),
    paddingBottom: getRealSize(32),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  top: { flexDirection: 'row', alignItems: 'center', marginBottom: getRealSize(12) },
  tag: {
    marginRight: getRealSize(12),
    paddingHorizontal: getRealSize(8),
    borderRadius: getRealSize(4),
  },
  besideTitle: { maxWidth: '50%' },
  outlined: { borderWidth: 1 },
  tagText: { fontSize: getRealSize(20), lineHeight: getRealSize(30) },
  title: {
    flex: 1,
    fontSize: getRealSize(28),
    lineHeight: getRealSize(40),
    fontWeight: 'bold',
    color: TextColor.MAIN_TEXT,
  },
  describe: { fontSize: getRealSize(26), lineHeight: getRealSize(40), color: TextColor.REMARK_TEXT_DARK },
  header: { height: getRealSize(88), flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  headerText: {
    marginHorizontal: getRealSize(12),
    fontSize: getRealSize(30),
    fontWeight: 'bold',
    color: TextColor.MAIN_TEXT,
  },
  ornament: { width: getRealSize(28), height: getRealSize(28) },
});
