import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { mediumFontFamily } from '#/theme/fonts';
import { TextColor, ViewColor } from '#/theme/palette';
import { QuoteImage } from '#/theme/pictures';
import { getBrandImageFromId } from '#/ui/pictures/brandLogo';
import { Text } from '#/ui/text/Text';

type Props = {
  car: { carBrandId?: string; vin?: string; licensePlate?: string; channelName?: string };
  carModel?: string;
  /** The names of the parts, in one line. */
  parts?: string;
  arrow: ImageSourcePropType;
  /** For texts and arrow of what is over. */
  mutedColor?: string;
  /** Stands at the right of the car. */
  children?: ReactNode;
};

/** What a row of a list tab begins with: the car, and the parts for it. */
export const CarAndParts = ({ car, carModel, parts, arrow, mutedColor, children }: Props) => {
  const { carBrandId, vin, licensePlate, channelName } = car;
  const muted = mutedColor ? { color: mutedColor } : null;
  return (
    <>
      <View style={styles.car}>
        <Image
          source={carBrandId ? { uri: getBrandImageFromId(carBrandId) } : QuoteImage.defaultCarLogo}
          defaultSource={QuoteImage.defaultCarLogo}
          resizeMode="contain"
          style={styles.logo}
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={[styles.name, muted]}>
            {carModel}
          </Text>
          {vin || licensePlate ? (
            <Text style={[styles.vin, muted]}>
              {vin}
              {licensePlate ? `(${licensePlate})` : null}
            </Text>
          ) : null}
          {channelName ? (
            <View style={styles.channel}>
              <Text numberOfLines={1} style={styles.channelName}>
                {channelName}
              </Text>
            </View>
          ) : null}
        </View>
        {children}
      </View>
      <View style={styles.parts}>
        <Text numberOfLines={1} style={[styles.partNames, muted]}>
          {parts}
        </Text>
        <Image source={arrow} style={[styles.arrow, mutedColor ? { tintColor: mutedColor } : null]} />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  car: { flexDirection: 'row', gap: getRealSize(16), paddingVertical: getRealSize(24) },
  logo: { width: getRealSize(48), height: getRealSize(48) },
  texts: { flex: 1, alignItems: 'flex-start', gap: getRealSize(8) },
  name: {
    fontSize: getRealSize(30),
    lineHeight: getRealSize(42),
    fontFamily: mediumFontFamily,
    fontWeight: 'bold',
    color: TextColor.MAIN_TEXT,
  },
  vin: { fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_DARK },
  channel: {
    maxWidth: '100%',
    paddingHorizontal: getRealSize(10),
    borderRadius: getRealSize(4),
    backgroundColor: ViewColor.DEFAULT_BACKGROUND,
  },
  channelName: { fontSize: getRealSize(22), lineHeight: getRealSize(34), color: TextColor.REMARK_TEXT_DARK },
  parts: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(16),
    paddingVertical: getRealSize(22),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ViewColor.BRAND_GRAY_BORDER,
  },
  partNames: { flex: 1, fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
  arrow: { width: getRealSize(12), height: getRealSize(20) },
});
