import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { PostalAddress } from '#/services/PostalAddress';
import { IconColor, TextColor, ViewColor } from '#/theme/palette';
import { SettingImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';
import { AddressTexts } from './AddressTexts';

type Props = {
  address: PostalAddress;
  isDefault: boolean;
  onMakeDefault: (id: string) => void;
  onEdit: (address: PostalAddress) => void;
  /** Absent while it is the only address. */
  onDelete: ((id: string) => void) | undefined;
};

/** An address to manage: whether goods go there by default, its change and its end. */
export const AddressManageItem = ({ address, isDefault, onMakeDefault, onEdit, onDelete }: Props) => (
  <View style={styles.card}>
    <AddressTexts address={address} phone={address.contactNumber} style={styles.content} />
    <View style={styles.foot}>
      <Touchable
        accessibilityRole="radio"
        aria-checked={isDefault}
        onPress={() => onMakeDefault(address.id)}
        style={[styles.control, styles.default]}
      >
        <IconFont
          name={address.isDefaultAddress ? 'circle-check' : 'circle'}
          size={getRealSize(34)}
          color={address.isDefaultAddress ? IconColor.CIRCLE_CHECK : IconColor.CIRCLE}
        />
        <Text style={styles.label}>{isDefault ? '默认地址' : '设为默认'}</Text>
      </Touchable>
      <Touchable onPress={() => onEdit(address)} style={styles.control}>
        <Image source={SettingImage.editIcon} style={styles.icon} />
        <Text style={styles.label}>编辑</Text>
      </Touchable>
      {onDelete ? (
        <Touchable onPress={() => onDelete(address.id)} style={styles.control}>
          <Image source={SettingImage.trashIcon} style={styles.icon} />
          <Text style={styles.label}>删除</Text>
        </Touchable>
      ) : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: getRealSize(28), backgroundColor: ViewColor.ZU_WHITE },
  content: { paddingVertical: getRealSize(28) },
  foot: {
    flexDirection: 'row',
    gap: getRealSize(40),
    height: getRealSize(90),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ViewColor.SPLIT_LINE,
  },
  control: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(10) },
  default: { marginRight: 'auto' },
  icon: { width: getRealSize(32), height: getRealSize(32) },
  label: { fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
});
