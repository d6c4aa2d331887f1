import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { formatTimeByPattern } from '#/core/format/dates';
import type { AccidentCaseRow } from '#/features/accident/cases/caseService';
import { UNKNOWN } from '#/features/accident/caseTexts';
import { Phone } from '#/features/accident/Phone';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { AccidentImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { getBrandImageFromId } from '#/ui/pictures/brandLogo';
import { Text } from '#/ui/text/Text';
import { getListTabStyle, isRefused } from './caseLooks';

type Props = {
  item: AccidentCaseRow;
  /** What has been confirmed of it is under way. */
  isBusy: boolean;
  onPress: (item: AccidentCaseRow) => void;
  onPressPending: (item: AccidentCaseRow) => void;
};

/** A case that was referred to the garage, in the colours of its state. */
export const AccidentListItem = ({ item, isBusy, onPress, onPressPending }: Props) => {
  const { caseNumber, status, plateNumber, timestamp, vehicleInfo, contact, location } = item;
  const look = getListTabStyle(status);
  const isGrey = isRefused(status);
  const grey = isGrey ? styles.grey : null;
  const place = [location?.district, location?.address].filter(Boolean).join(' | ');
  return (
    <Touchable onPress={() => onPress(item)} style={[styles.card, { backgroundColor: look.bgColor }]}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={[styles.plate, { color: look.textColor }]}>
          {plateNumber}
        </Text>
        {timestamp ? (
          <Text style={[styles.time, { color: look.textColor }]}>
            {`（${formatTimeByPattern(timestamp, 'YY/MM/DD HH:mm')}）`}
          </Text>
        ) : null}
        <Text style={[styles.badge, { backgroundColor: look.statusBgColor }]}>{look.statusText}</Text>
      </View>
      <View style={styles.body}>
        <Image source={{ uri: getBrandImageFromId(vehicleInfo?.brandId ?? '') }} style={styles.logo} />
        <View style={styles.texts}>
          <Text style={[styles.model, grey]}>{vehicleInfo?.name || UNKNOWN}</Text>
          <View style={styles.line}>
            <Text numberOfLines={1} style={[styles.text, styles.contact, grey]}>
              {contact?.name || UNKNOWN}
            </Text>
            <Phone number={contact?.phone} isGrey={isGrey} />
          </View>
          <View style={styles.line}>
            <Text numberOfLines={1} style={[styles.text, styles.fill, grey]}>
              {place}
            </Text>
            {location?.distance === undefined ? null : (
              <>
                <Image
                  source={AccidentImage.accidentAddressIcon}
                  style={[styles.icon, isGrey ? styles.greyIcon : null]}
                />
                <Text style={[styles.text, grey]}>{`${location.distance}km`}</Text>
              </>
            )}
          </View>
          <View style={styles.separator} />
          <View style={styles.line}>
            <Text numberOfLines={1} style={[styles.text, styles.number, grey]}>
              {`报案号：${caseNumber}`}
            </Text>
            {look.btnText ? (
              <ZuButton
                type="lightGray"
                text={look.btnText}
                disabled={isBusy}
                // A press that asks nothing must not use up the next one.
                isPreventDouble={false}
                onPress={() => onPressPending(item)}
                style={[styles.button, isBusy ? styles.busy : null]}
                textStyle={[styles.buttonText, isBusy ? styles.busyText : null]}
              />
            ) : null}
          </View>
        </View>
      </View>
    </Touchable>
  );
};

const BUTTON_HEIGHT = getRealSize(56);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: getRealSize(24),
    marginTop: getRealSize(20),
    borderRadius: getRealSize(20),
    overflow: 'hidden',
  },
  head: { flexDirection: 'row', alignItems: 'center', height: getRealSize(68), paddingLeft: getRealSize(24) },
  plate: { flexShrink: 1, fontSize: getRealSize(28), fontWeight: 'bold' },
  time: { fontSize: getRealSize(24) },
  badge: {
    marginLeft: 'auto',
    paddingHorizontal: getRealSize(20),
    borderBottomLeftRadius: getRealSize(20),
    alignSelf: 'flex-start',
    overflow: 'hidden',
    fontSize: getRealSize(24),
    lineHeight: getRealSize(44),
    color: TextColor.TITLE_WHITE,
  },
  body: {
    flexDirection: 'row',
    gap: getRealSize(20),
    padding: getRealSize(24),
    borderRadius: getRealSize(20),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  logo: { width: getRealSize(88), height: getRealSize(88) },
  texts: { flex: 1, gap: getRealSize(12) },
  model: { fontSize: getRealSize(28), fontWeight: 'bold', lineHeight: getRealSize(38), color: TextColor.COLOR_2A2A2B },
  line: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(8), minHeight: getRealSize(36) },
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(36), color: TextColor.COLOR_646566 },
  contact: { flexShrink: 1, marginRight: getRealSize(12) },
  fill: { flex: 1 },
  // A whole one fits beside the button.
  number: { flex: 1, fontSize: getRealSize(22) },
  icon: { width: getRealSize(28), height: getRealSize(28) },
  grey: { color: '#979899' },
  greyIcon: { tintColor: '#979899' },
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: ViewColor.SPLIT_LINE },
  button: {
    width: getRealSize(134),
    height: BUTTON_HEIGHT,
    borderRadius: BUTTON_HEIGHT / 2,
    borderColor: ACCENT,
  },
  buttonText: { fontSize: getRealSize(26), color: ACCENT },
  busy: { borderColor: ViewColor.COLOR_C8C9CC },
  busyText: { color: TextColor.COLOR_C8C9CC },
});
