import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { mediumFontFamily } from '#/theme/fonts';
import { TextColor, ViewColor } from '#/theme/palette';
import { PurchaseImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';

type Props = { logoUrl: string | undefined; carModel: string | undefined; vin: string };

/** The car that the ordered parts are for; `vin` comes with its label. */
export const OrderCarModelItem = ({ logoUrl, carModel, vin }: Props) => (
  <View style={styles.card}>
    <Image
      source={logoUrl ? { uri: logoUrl } : PurchaseImage.PurchaseImageCarDefault}
      resizeMode="contain"
      style={styles.logo}
    />
    <View style={styles.texts}>
      {carModel ? <Text style={styles.model}>{carModel}</Text> : null}
      <Text style={styles.vin}>{vin}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(20),
    padding: getRealSize(24),
    borderRadius: getRealSize(20),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  logo: { width: getRealSize(60), height: getRealSize(60) },
  texts: { flex: 1, gap: getRealSize(6) },
  model: { fontSize: getRealSize(28), fontFamily: mediumFontFamily, color: TextColor.MAIN_TEXT },
  vin: { fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
});
