import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { PostalAddress } from '#/services/PostalAddress';
import { ACCENT, ButtonColor, TextColor, ViewColor } from '#/theme/palette';
import { AddressImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { Text } from '#/ui/text/Text';
import { SwipeRow } from './SwipeRow';

type Props = {
  address: PostalAddress;
  onPick: (address: PostalAddress) => void;
  onEdit: (address: PostalAddress) => void;
  onDelete: (id: string) => void;
};

const namesOf = (address: PostalAddress) =>
  [address.provinceGeoName, address.cityGeoName, address.countyGeoName, address.villageGeoName, address.address].join(
    '',
  );

/** An address that an order can go to. */
export const OrderAddressItem = ({ address, onPick, onEdit, onDelete }: Props) => {
  const { id, receiverName = '', cellphone, contactTel } = address;
  return (
    <SwipeRow
      behind={
        <View style={styles.behind}>
          <Touchable onPress={() => onDelete(id)} style={styles.delete}>
            <Text style={styles.deleteText}>删除</Text>
          </Touchable>
        </View>
      }
    >
      <Touchable activeOpacity={1} onPress={() => onPick(address)} style={styles.card}>
        <ZuButton text={[...receiverName][0] ?? ''} linearColors={ButtonColor.SHADE_LIGHT} style={styles.initial} />
        <View style={styles.texts}>
          <View style={styles.receiver}>
            <Text numberOfLines={1} style={styles.name}>
              {receiverName}
            </Text>
            <Text style={styles.phone}>{cellphone || contactTel}</Text>
          </View>
          <Text numberOfLines={2} style={styles.address}>
            {namesOf(address)}
          </Text>
        </View>
        <Touchable aria-label="编辑" onPress={() => onEdit(address)} style={styles.edit}>
          <Image source={AddressImage.editAddressIcon} style={styles.editPicture} />
        </Touchable>
      </Touchable>
    </SwipeRow>
  );
};

const HEIGHT = getRealSize(156);
const RADIUS = getRealSize(20);
const place = { height: HEIGHT, marginTop: getRealSize(20), marginHorizontal: getRealSize(24) };

const styles = StyleSheet.create({
  card: {
    ...place,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: getRealSize(28),
    borderRadius: RADIUS,
    backgroundColor: ViewColor.ZU_WHITE,
  },
  initial: {
    width: getRealSize(80),
    height: getRealSize(80),
    borderRadius: getRealSize(40),
    fontSize: getRealSize(32),
    color: ACCENT,
  },
  texts: { flex: 1, gap: getRealSize(8), marginLeft: getRealSize(24) },
  receiver: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(32) },
  name: { maxWidth: getRealSize(250), fontSize: getRealSize(30), fontWeight: '500', color: TextColor.MAIN_TEXT },
  phone: { fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
  address: { fontSize: getRealSize(24), lineHeight: getRealSize(32), color: TextColor.REMARK_TEXT_DARK },
  edit: { alignItems: 'center', justifyContent: 'center', width: getRealSize(60), height: getRealSize(100) },
  editPicture: { width: getRealSize(22), height: getRealSize(22) },
  behind: { ...place, alignItems: 'flex-end' },
  delete: {
    alignItems: 'center',
    justifyContent: 'center',
    width: getRealSize(250),
    // A little smaller than the row: nothing red shows around its corners.
    height: HEIGHT - 2,
    margin: 1,
    paddingLeft: getRealSize(98),
    borderTopRightRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
    backgroundColor: '#EF3D29',
  },
  deleteText: { fontSize: getRealSize(28), color: TextColor.TITLE_WHITE },
});
