import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { OrderColor, TextColor } from '#/theme/palette';
import { PayResultImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Gradient } from '#/ui/pictures/Gradient';
import { Text } from '#/ui/text/Text';

/** Runs under the status bar. */
export const TradeResultHeader = ({ checkOrder }: { checkOrder: () => void }) => (
  <Gradient colors={OrderColor.LOGISTICS_INFO_BAR} style={styles.band}>
    <Touchable accessibilityLabel="返回" hitSlop={touchReach(ARROW)} onPress={checkOrder} style={styles.back}>
      <Image source={PayResultImage.payBlack} style={styles.arrow} />
    </Touchable>
    <View style={styles.result}>
      <Image source={PayResultImage.paySuccess} style={styles.tick} />
      <Text style={styles.title}>交易完成</Text>
    </View>
    <Touchable onPress={checkOrder} hitSlop={touchReach(BUTTON)} style={styles.button}>
      <Text style={styles.buttonText}>返回订单</Text>
    </Touchable>
  </Gradient>
);

const ARROW = getRealSize(33);
const BUTTON = getRealSize(60);

const styles = StyleSheet.create({
  band: { height: getRealSize(400), alignItems: 'center', justifyContent: 'flex-end', paddingBottom: getRealSize(70) },
  back: { position: 'absolute', top: getRealSize(86), left: getRealSize(29) },
  arrow: { width: getRealSize(18), height: ARROW },
  result: { flexDirection: 'row', alignItems: 'center' },
  tick: { width: getRealSize(48), height: getRealSize(48), marginRight: getRealSize(10) },
  title: { fontSize: getRealSize(42), color: TextColor.TITLE_WHITE },
  button: {
    width: getRealSize(180),
    height: BUTTON,
    marginTop: getRealSize(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: getRealSize(30),
    borderWidth: 1,
    borderColor: TextColor.TITLE_WHITE,
  },
  buttonText: { fontSize: getRealSize(28), color: TextColor.TITLE_WHITE },
});
