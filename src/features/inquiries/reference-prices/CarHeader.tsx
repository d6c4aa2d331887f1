import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { InquiryPriceDetail } from '#/features/inquiries/priceRecords';
import { mediumFontFamily } from '#/theme/fonts';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/Text';

type Props = Pick<InquiryPriceDetail, 'carBrandLogo' | 'carBrandName' | 'carModelName' | 'vin'>;

/** The car that the parts are for, or their brand. */
export const CarHeader = ({ carBrandLogo, carBrandName, carModelName, vin }: Props) => (
  <View style={styles.header}>
    <Image source={{ uri: carBrandLogo || undefined }} resizeMode="contain" style={styles.logo} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.name}>
        {carModelName || carBrandName}
      </Text>
      <Text style={styles.vin}>VIN码: {vin || '--'}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: getRealSize(16),
    paddingHorizontal: getRealSize(28),
    paddingVertical: getRealSize(20),
    backgroundColor: '#fff',
  },
  logo: { width: getRealSize(80), height: getRealSize(80), marginRight: getRealSize(20) },
  texts: { flex: 1 },
  name: {
    fontSize: getRealSize(32),
    lineHeight: getRealSize(44),
    fontFamily: mediumFontFamily,
    color: TextColor.MAIN_TEXT,
  },
  vin: { marginTop: getRealSize(4), fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_DARK },
});
