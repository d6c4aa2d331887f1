import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { toYuan } from '#/core/format/money';
import { TextColor } from '#/theme/palette';
import { InquiryImage } from '#/theme/pictures';
import { Text } from '#/ui/Text';
import { Touchable } from '#/ui/Touchable';
import { ChosenCount } from './ChosenCount';
import { PriceRange } from './PriceRange';
import type { SelectedInfo } from './priceChoice';

/** What is chosen and what it may cost; it opens the list of it. */
export const ChosenBar = ({ info, onPress }: { info: SelectedInfo; onPress: () => void }) => (
  <Touchable accessibilityLabel="已选配件" style={styles.bar} onPress={onPress}>
    <Image source={InquiryImage.inquiryCartIcon} resizeMode="contain" style={styles.cart} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <ChosenCount info={info} />
        <PriceRange
          low={toYuan(info.lowTotalPrice)}
          high={toYuan(info.highestTotalPrice)}
          color={TextColor.COLOR_F95C28}
          size={30}
        />
      </View>
      <Text numberOfLines={1} style={styles.tip}>
        点击“采购询价”，专人服务，获取详细价格
      </Text>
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
  tip: { marginTop: getRealSize(6), fontSize: getRealSize(24), color: TextColor.COLOR_969799 },
});
