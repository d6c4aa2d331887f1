import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { CommonImage, InquiryImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { ChosenCount } from './ChosenCount';

type Props = {
  chosen: number;
  total: number;
  tip?: string;
  onPress: () => void;
  /** What the choice costs. */
  children: ReactNode;
};

/** What is chosen and what it costs; it opens the list of it. */
export const ChosenBar = ({ chosen, total, tip, onPress, children }: Props) => (
  <Touchable accessibilityLabel="已选配件" style={styles.bar} onPress={onPress}>
    <Image source={InquiryImage.inquiryCartIcon} resizeMode="contain" style={styles.cart} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <View style={styles.line}>
          <ChosenCount chosen={chosen} total={total} />
          <Image source={CommonImage.arrowTop} style={styles.arrow} />
        </View>
        {children}
      </View>
      {tip ? (
        <Text numberOfLines={1} style={styles.tip}>
          {tip}
        </Text>
      ) : null}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: getRealSize(112),
    paddingHorizontal: getRealSize(24),
    backgroundColor: '#FFF8F1',
  },
  cart: { width: getRealSize(64), height: getRealSize(64), marginRight: getRealSize(16) },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  arrow: { width: getRealSize(20), height: getRealSize(13), marginHorizontal: getRealSize(10) },
  tip: { marginTop: getRealSize(6), fontSize: getRealSize(24), color: TextColor.COLOR_969799 },
});
