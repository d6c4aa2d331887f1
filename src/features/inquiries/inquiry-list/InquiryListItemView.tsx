import { Image, StyleSheet, View } from 'react-native';
import { InquiryStateText } from '#/core/constants/enumerations';
import { getRealSize } from '#/core/device/size';
import { formatDateTime } from '#/core/format/dates';
import { hasEnded, type InquiryListItem, type InquiryStateId } from '#/features/inquiries/inquiryRecords';
import { mediumFontFamily } from '#/theme/fonts';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { InquiryImage, QuoteImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { ListTabStyles } from '#/ui/page/ListTabStyles';
import { getBrandImageFromId } from '#/ui/pictures/brandLogo';
import { Text } from '#/ui/text/Text';

type Props = {
  item: InquiryListItem;
  onPress: (item: InquiryListItem) => void;
  onPressSupplementInfo: (item: InquiryListItem) => void;
};

const WAITING = '#E88409';
const OVER = TextColor.COLOR_C8C9CC;

const stateColors: Partial<Record<InquiryStateId, string>> = {
  UNQUOTE: WAITING,
  DECODE: WAITING,
  QUOTE: '#00C142',
  RETURNED: '#f10f15',
};

/** One inquiry: its car, the parts asked for, who asked and when. */
export const InquiryListItemView = ({ item, onPress, onPressSupplementInfo }: Props) => {
  const { inquiryId, statusId, licensePlate, carBrandId, createdStamp, complementGraphNumber = 0 } = item;
  const isOver = hasEnded(statusId);
  const muted = isOver ? { color: OVER } : null;
  return (
    <Touchable style={ListTabStyles.card} activeOpacity={0.8} onPress={() => onPress(item)}>
      <View style={styles.car}>
        <Image
          source={carBrandId ? { uri: getBrandImageFromId(carBrandId) } : QuoteImage.defaultCarLogo}
          defaultSource={QuoteImage.defaultCarLogo}
          resizeMode="contain"
          style={styles.logo}
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={[styles.name, muted]}>
            {item.carModelName}
          </Text>
          <Text style={[styles.vin, muted]}>
            {item.vin}
            {licensePlate ? `(${licensePlate})` : null}
          </Text>
          {item.channelName ? (
            <View style={styles.channel}>
              <Text numberOfLines={1} style={styles.channelName}>
                {item.channelName}
              </Text>
            </View>
          ) : null}
        </View>
        {statusId ? (
          <Text style={[styles.state, { color: stateColors[statusId] ?? OVER }]}>{InquiryStateText[statusId]}</Text>
        ) : null}
      </View>
      <View style={styles.parts}>
        <Text numberOfLines={1} style={[styles.need, muted]}>
          {item.userNeed}
        </Text>
        <Image source={InquiryImage.arrowRight} style={[styles.arrow, isOver ? { tintColor: OVER } : null]} />
      </View>
      <View style={styles.foot}>
        <Text numberOfLines={1} style={[styles.sender, muted]}>{`${item.createdName ?? ''}(${inquiryId})`}</Text>
        <Text style={[styles.time, muted]}>{formatDateTime(createdStamp)}</Text>
      </View>
      {complementGraphNumber > 0 ? (
        <Touchable style={styles.banner} onPress={() => onPressSupplementInfo(item)}>
          <Image source={InquiryImage.storeReminder} style={styles.reminder} />
          <Text style={styles.asked}>
            有<Text style={styles.count}>{complementGraphNumber}</Text>个配件需要补充信息
          </Text>
          <View style={styles.button}>
            <Text style={styles.buttonText}>去补充</Text>
          </View>
        </Touchable>
      ) : null}
    </Touchable>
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
  state: { fontSize: getRealSize(26), lineHeight: getRealSize(42) },
  parts: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(16),
    paddingVertical: getRealSize(22),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ViewColor.BRAND_GRAY_BORDER,
  },
  need: { flex: 1, fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
  arrow: { width: getRealSize(12), height: getRealSize(20) },
  foot: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(16), paddingBottom: getRealSize(22) },
  sender: { flex: 1, fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
  time: { fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: getRealSize(88),
    marginHorizontal: -getRealSize(24),
    paddingHorizontal: getRealSize(24),
    borderBottomLeftRadius: getRealSize(16),
    borderBottomRightRadius: getRealSize(16),
    backgroundColor: ViewColor.SELECTED_PARTS_BACKGROUND,
  },
  reminder: { width: getRealSize(32), height: getRealSize(32), marginRight: getRealSize(12) },
  asked: { flex: 1, fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
  count: { color: ACCENT },
  button: {
    paddingHorizontal: getRealSize(20),
    borderRadius: getRealSize(24),
    borderWidth: 1,
    borderColor: ACCENT,
  },
  buttonText: { fontSize: getRealSize(24), lineHeight: getRealSize(44), color: ACCENT },
});
