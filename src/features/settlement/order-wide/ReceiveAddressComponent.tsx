/*
 * Draws the delivery address as one large press target, or an invitation to add an address when
 * there is none. The receiver's name decides between the two, and a press calls `onPressAddress`
 * in both cases. An address that isn't both complete and accurate also gets a hint below it.
 */
import { Image, StyleSheet, View } from 'react-native';
import { AutoTest } from '#/core/constants/AutoTest';
import { getRealSize } from '#/core/device/size';
import { maskCellphone } from '#/core/format/phoneAndCard';
import type { SettleAddress } from '#/features/order-services/settle/settleRecords';
import { BubbleColor, TextColor, ViewColor } from '#/theme/palette';
import { OrderImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { IconFont } from '#/ui/pictures/IconFont';
import { AddressCompleteHint } from '#/ui/text/AddressCompleteHint';
import { Text } from '#/ui/text/Text';

/**
 * `Partial` lets an empty object stand for no address: `receiverName` is then undefined and the
 * invitation is drawn. An address with other fields but no receiver name is treated the same way.
 */
type Props = { address: Partial<SettleAddress>; onPressAddress: () => void };

/** Where the goods go; a press chooses another address. */
export const ReceiveAddressComponent = ({ address, onPressAddress }: Props) => {
  // The phone is picked with `||`, not `??`, so an empty `contactNumber` also gives way to
  // `contactTel`; with neither, an empty string is masked. `complete` and `accurate` must both be
  // truthy, so a record that lacks one of them shows the hint.
  const { receiverName, contactNumber, contactTel, defaultAddress, actualAddress, complete, accurate } = address;
  // Made once because both branches end their line with it; just one of them is drawn at a time.
  const arrow = <IconFont name="arrow-right" size={getRealSize(26)} color={TextColor.REMARK_TEXT_DARK} />;
  // An `activeOpacity` of 1 keeps the card from fading under the finger. The border picture stands
  // outside the branches, so it closes the card with or without an address.
  return (
    <Touchable
      accessibilityLabel={AutoTest.ids.inquiry_orderConfirmShippingAddress_text}
      activeOpacity={1}
      onPress={onPressAddress}
      style={styles.card}
    >
      {receiverName ? (
        <View style={styles.lines}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {receiverName}
            </Text>
            <Text style={styles.phone}>{maskCellphone(contactNumber || contactTel || '')}</Text>
            {defaultAddress ? <Text style={styles.default}>默认</Text> : null}
          </View>
          <View style={styles.line}>
            <Text style={styles.address}>{actualAddress}</Text>
            {arrow}
          </View>
          {complete && accurate ? null : <AddressCompleteHint />}
        </View>
      ) : (
        <View style={[styles.line, styles.none]}>
          <Text style={styles.add}>添加收货地址</Text>
          {arrow}
        </View>
      )}
      <Image source={OrderImage.borderBar} resizeMode="stretch" style={styles.border} />
    </Touchable>
  );
};

/**
 * `overflow: 'hidden'` on the card clips the border picture to the rounded corners. A long name
 * shrinks to leave room for the phone and the default mark, and `address` takes the spare width so
 * the arrow stays at the end.
 */
const styles = StyleSheet.create({
  card: { borderRadius: getRealSize(16), backgroundColor: ViewColor.ZU_WHITE, overflow: 'hidden' },
  lines: { gap: getRealSize(12), padding: getRealSize(24) },
  line: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(16) },
  name: { flexShrink: 1, fontSize: getRealSize(32), fontWeight: '500', color: TextColor.MAIN_TEXT },
  phone: { fontSize: getRealSize(28), color: TextColor.REMARK_TEXT_DARK },
  default: {
    paddingHorizontal: getRealSize(12),
    borderRadius: getRealSize(16),
    fontSize: getRealSize(20),
    lineHeight: getRealSize(32),
    color: TextColor.TITLE_WHITE,
    backgroundColor: BubbleColor.DEFAULT_ADDRESS_BACKGROUND,
    overflow: 'hidden',
  },
  address: { flex: 1, fontSize: getRealSize(28), lineHeight: getRealSize(40), color: TextColor.MAIN_TEXT },
  none: { justifyContent: 'space-between', height: getRealSize(176), paddingHorizontal: getRealSize(24) },
  add: { fontSize: getRealSize(32), fontWeight: 'bold', color: TextColor.MAIN_TEXT },
  border: { width: '100%', height: getRealSize(5) },
});
