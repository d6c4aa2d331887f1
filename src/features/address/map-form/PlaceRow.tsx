/*
 * Shows the place as a row that opens the map, with at most one hint beneath it. A missing town
 * comes first and leads to the area picker; a place that is inexact or incomplete leads back to
 * the map. The component keeps no state: what it shows follows from `place`, and both ways out
 * belong to the parent.
 */
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ButtonColor, TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { FormChoice } from '#/ui/fields/FormChoice';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';
import { isNamed, isTownMissing, type Place, shownPlace } from './place';

type Props = { place: Place; onPickPlace: () => void; onPickTown: () => void };

const PlaceHint = ({ place, onPickPlace, onPickTown }: Props) => {
  // Tested first because picking on the map again would not help here: the place is known, and
  // only its town must be chosen.
  if (isTownMissing(place)) {
    return (
      <Touchable onPress={onPickTown} style={styles.hint}>
        <Image source={CommonImage.realNameRedTip} style={styles.icon} />
        <Text style={[styles.hintText, styles.urgent]}>请点击选择地址街道信息</Text>
        <View style={styles.pill}>
          <Text style={styles.pillText}>前往</Text>
        </View>
      </Touchable>
    );
  }
  // Both flags must hold, and `placeOf` reads an absent one as false. With `isAccurate` true and
  // `isComplete` false the hint appears, yet `sayMissing` on the form does not object, as it asks
  // for accuracy only. An empty form has both set and shows no hint.
  if (place.isAccurate && place.isComplete) return null;
  return (
    <Touchable onPress={onPickPlace} style={styles.hint}>
      <Image source={CommonImage.realNameTip} style={styles.icon} />
      <Text style={styles.hintText}>该地址可能定位不准，请重新选择地址</Text>
    </Touchable>
  );
};

/** Where the address is, and what is still wrong with it. */
export const PlaceRow = (props: Props) => (
  <>
    <FormChoice
      label="详细地址"
      isRequired
      text={isNamed(props.place) ? shownPlace(props.place) : ''}
      placeholder="请选择详细地址"
      onPress={props.onPickPlace}
    >
      <IconFont name="arrow-right" size={getRealSize(28)} color={TextColor.REMARK_TEXT_LIGHT} />
    </FormChoice>
    <PlaceHint {...props} />
  </>
);

const styles = StyleSheet.create({
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: getRealSize(76),
    marginHorizontal: getRealSize(28),
  },
  icon: { width: getRealSize(26), height: getRealSize(26), marginRight: getRealSize(10) },
  hintText: { flex: 1, fontSize: getRealSize(26), color: TextColor.YELLOW_F07F0E },
  urgent: { color: TextColor.RED_E51E1E },
  pill: {
    paddingHorizontal: getRealSize(24),
    paddingVertical: getRealSize(8),
    borderRadius: getRealSize(24),
    backgroundColor: ButtonColor.RED_BTN,
  },
  pillText: { fontSize: getRealSize(24), color: TextColor.TITLE_WHITE },
});
