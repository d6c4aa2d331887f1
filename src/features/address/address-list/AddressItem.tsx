import { Image, StyleSheet, View } from 'react-native';
import { AutoTest } from '#/core/constants/AutoTest';
import { getRealSize } from '#/core/device/size';
import { maskCellphone } from '#/core/format/phoneAndCard';
import { isDeliverable } from '#/features/address/isDeliverable';
import type { PostalAddress } from '#/services/PostalAddress';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage, InquiryImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { AddressTexts } from './AddressTexts';

type Props = {
  address: PostalAddress;
  index: number;
  isSelected: boolean;
  onPress: (address: PostalAddress) => void;
  onEdit: (address: PostalAddress) => void;
};

const { inquiry_orderConfirmAddressCheckBox_btn: CHECK_BOX, inquiry_orderConfirmAddressChange_btn: CHANGE } =
  AutoTest.ids;

/** An address to choose. */
export const AddressItem = ({ address, index, isSelected, onPress, onEdit }: Props) => {
  const canBeChosen = isDeliverable(address);
  const mark = isSelected ? CommonImage.circleSelected : CommonImage.circleDefault;
  return (
    <Touchable
      accessibilityLabel={`${CHECK_BOX}_${index}`}
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={() => onPress(address)}
      style={styles.row}
    >
      <Image source={canBeChosen ? mark : CommonImage.circleUncheck} style={styles.mark} />
      <AddressTexts
        address={address}
        phone={maskCellphone(address.contactNumber ?? '')}
        isFaded={!canBeChosen}
        style={styles.texts}
      >
        {address.isDefaultAddress ? (
          <View style={styles.badge}>
            <Text style={styles.badgeText}>默认</Text>
          </View>
        ) : null}
      </AddressTexts>
      <Touchable accessibilityLabel={`${CHANGE}_${index}`} onPress={() => onEdit(address)} style={styles.edit}>
        <Image source={InquiryImage.editRemark} style={styles.editPicture} />
      </Touchable>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: getRealSize(160),
    paddingVertical: getRealSize(28),
    paddingLeft: getRealSize(28),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  mark: { width: getRealSize(34), height: getRealSize(34) },
  texts: { flex: 1, marginLeft: getRealSize(24) },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: getRealSize(60),
    height: getRealSize(30),
    borderRadius: getRealSize(4),
    backgroundColor: ViewColor.BRAND,
  },
  badgeText: { fontSize: getRealSize(20), color: TextColor.TITLE_WHITE },
  edit: {
    alignItems: 'center',
    justifyContent: 'center',
    width: getRealSize(80),
    height: getRealSize(80),
    marginHorizontal: getRealSize(8),
  },
  editPicture: { width: getRealSize(32), height: getRealSize(32) },
});
