import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { maskCellphone } from '#/core/format/phoneAndCard';
import { mediumFontFamily } from '#/theme/fonts';
import { TextColor, ViewColor } from '#/theme/palette';
import { PersonalCenterImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

type Props = {
  receiver: { name: string | undefined; phone: string | undefined; address: string | undefined } | undefined;
  /** Stands above the words that ask for an address. */
  emptyPicture: ImageSourcePropType;
  border: ImageSourcePropType;
  addressLines?: number;
  /** Changes the address. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Who gets the goods, and where. */
export const ReceiverCard = ({ receiver, emptyPicture, border, addressLines = 0, onPress, style }: Props) => (
  <Touchable activeOpacity={1} disabled={!onPress} onPress={onPress} style={[styles.card, style]}>
    {receiver ? (
      <View style={styles.row}>
        <View style={styles.texts}>
          <View style={styles.row}>
            <Text numberOfLines={1} style={styles.name}>
              {receiver.name}
            </Text>
            <Text style={styles.phone}>{maskCellphone(receiver.phone ?? '')}</Text>
          </View>
          <Text numberOfLines={addressLines} style={styles.address}>
            {receiver.address}
          </Text>
        </View>
        {onPress ? <Image source={PersonalCenterImage.arrowRight} style={styles.arrow} /> : null}
      </View>
    ) : (
      <View style={styles.none}>
        <Image source={emptyPicture} style={styles.add} />
        <Text style={styles.ask}>请填写收货地址</Text>
      </View>
    )}
    <Image source={border} resizeMode="stretch" style={styles.border} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    justifyContent: 'center',
    paddingHorizontal: getRealSize(28),
    paddingVertical: getRealSize(25),
    borderRadius: getRealSize(20),
    backgroundColor: ViewColor.ZU_WHITE,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: getRealSize(10) },
  name: {
    maxWidth: getRealSize(350),
    marginRight: getRealSize(32),
    fontSize: getRealSize(32),
    fontFamily: mediumFontFamily,
    color: TextColor.MAIN_TEXT,
  },
  phone: { fontSize: getRealSize(32), color: TextColor.MAIN_TEXT },
  address: { fontSize: getRealSize(24), lineHeight: getRealSize(34), color: TextColor.REMARK_TEXT_DARK },
  arrow: { width: getRealSize(36), height: getRealSize(36), marginLeft: getRealSize(16) },
  none: { minHeight: getRealSize(120), alignItems: 'center', justifyContent: 'center', gap: getRealSize(10) },
  add: { width: getRealSize(64), height: getRealSize(64) },
  ask: { fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
  border: { position: 'absolute', right: 0, bottom: 0, left: 0, width: 'auto', height: getRealSize(6) },
});
