/*
 * Draws a small mark beside a part that belongs to a kit. One kind code has a picture of its own;
 * the others get a bordered badge, with the kind's name after the word for kit if there is one.
 */
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { InquiryColor } from '#/theme/palette';
import { OrderImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';

/**
 * `undefined` is spelled out so that a caller can pass fields of a kit that may be absent. With
 * both missing, the plain badge is drawn.
 */
type Props = { suiteTypeCode?: string | undefined; suiteTypeName?: string | undefined };

/** Marks a kit, by its kind if that has a name. */
export const KitTipsIconView = ({ suiteTypeCode = '', suiteTypeName = '' }: Props) =>
  suiteTypeCode === 'OTHER_SUITE' ? (
    <Image source={OrderImage.kitTipsIcon} style={styles.picture} />
  ) : (
    <View style={styles.badge}>
      <Text style={[styles.text, styles.kit]}>套件</Text>
      {suiteTypeName ? (
        <Text numberOfLines={1} style={[styles.text, styles.kind]}>
          {suiteTypeName}
        </Text>
      ) : null}
    </View>
  );

/**
 * The badge takes at most half of its parent's width. `kind` alone may shrink, so a long name is
 * cut and the word for kit stays whole.
 */
const styles = StyleSheet.create({
  picture: { width: getRealSize(48), height: getRealSize(28) },
  badge: {
    flexDirection: 'row',
    maxWidth: '50%',
    height: getRealSize(28),
    borderWidth: 1,
    borderColor: InquiryColor.SUIT_BORDER,
    borderRadius: getRealSize(4),
    overflow: 'hidden',
  },
  text: {
    paddingHorizontal: getRealSize(6),
    fontSize: getRealSize(18),
    lineHeight: getRealSize(26),
    color: InquiryColor.SUIT_BORDER,
  },
  kind: { flexShrink: 1 },
  kit: { backgroundColor: InquiryColor.SUIT_PADDING_BACKGROUND },
});
