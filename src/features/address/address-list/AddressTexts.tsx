import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { PostalAddress } from '#/services/PostalAddress';
import { TextColor } from '#/theme/palette';
import { AddressCompleteHint } from '#/ui/text/AddressCompleteHint';
import { Text } from '#/ui/text/Text';

type Props = {
  address: PostalAddress;
  phone: string | undefined;
  /** It can't be chosen. */
  isFaded?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What follows the number. */
  children?: ReactNode;
};

/** Older addresses have no text of the whole. */
const wholeAddress = (address: PostalAddress) => {
  const { actualAddress, provinceGeoName = '', cityGeoName = '', countyGeoName = '', address: street = '' } = address;
  return actualAddress || provinceGeoName + cityGeoName + countyGeoName + street;
};

/** Who receives goods at an address, where it is, and whether a driver would find it. */
export const AddressTexts = ({ address, phone, isFaded = false, style, children }: Props) => {
  const faded = isFaded ? styles.faded : null;
  const isPrecise = address.isComplete !== false && address.isAccurate !== false;
  return (
    <View style={style}>
      <View style={styles.receiver}>
        <Text numberOfLines={2} style={[styles.name, faded]}>
          {address.receiverName}
        </Text>
        <Text style={[styles.phone, faded]}>{phone}</Text>
        {children}
      </View>
      <Text style={[styles.address, faded]}>{wholeAddress(address)}</Text>
      {isPrecise ? null : <AddressCompleteHint containerStyle={styles.hint} />}
    </View>
  );
};

const styles = StyleSheet.create({
  receiver: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(20) },
  name: {
    flexShrink: 1,
    maxWidth: getRealSize(300),
    fontSize: getRealSize(30),
    fontWeight: '500',
    color: TextColor.MAIN_TEXT,
  },
  phone: { fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
  address: {
    marginTop: getRealSize(12),
    fontSize: getRealSize(26),
    lineHeight: getRealSize(36),
    color: TextColor.MAIN_TEXT,
  },
  hint: { marginTop: getRealSize(12) },
  faded: { color: TextColor.REMARK_TEXT_LIGHT },
});
