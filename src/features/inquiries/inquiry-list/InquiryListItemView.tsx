/*
 * Draws one row of the inquiry list as a card. The status decides the look: an ended inquiry has
 * its car, sender and time greyed, and the state label takes its colour from a table. When parts
 * lack information, a banner below offers to supply it. The row keeps no state and passes the
 * whole item to whichever callback was pressed.
 */
import { Image, StyleSheet, View } from 'react-native';
import { InquiryStateText } from '#/core/constants/enumerations';
import { getRealSize } from '#/core/device/size';
import { formatDateTime } from '#/core/format/dates';
import { hasEnded, type InquiryListItem, type InquiryStateId } from '#/features/inquiries/inquiryRecords';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { InquiryImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { CarAndParts } from '#/ui/list-tab/CarAndParts';
import { ListTabStyles } from '#/ui/page/ListTabStyles';
import { Text } from '#/ui/text/Text';

/**
 * Both callbacks get the full item and not only its id, so the screen can remember the row before
 * it opens a page.
 */
type Props = {
  item: InquiryListItem;
  onPress: (item: InquiryListItem) => void;
  onPressSupplementInfo: (item: InquiryListItem) => void;
};

const WAITING = '#E88409';
/**
 * Serves both for the muted texts of an ended inquiry and for the label of a state that has no
 * colour of its own.
 */
const OVER = TextColor.COLOR_C8C9CC;

/**
 * Partial on purpose: a state that is not listed falls back to `OVER`, so a new one is drawn grey
 * until it is given a colour here.
 */
const stateColors: Partial<Record<InquiryStateId, string>> = {
  UNQUOTE: WAITING,
  DECODE: WAITING,
  QUOTE: '#00C142',
  RETURNED: '#f10f15',
};

/** One inquiry: its car, the parts asked for, who asked and when. */
export const InquiryListItemView = ({ item, onPress, onPressSupplementInfo }: Props) => {
  // The default covers a missing number. A null would slip past it, but is not greater than 0
  // either, so in both cases there is no banner.
  const { inquiryId, statusId, createdStamp, complementGraphNumber = 0 } = item;
  // Apart from the label's colour: a status listed in `stateColors` keeps that colour even where
  // the rest of the card is muted.
  const isOver = hasEnded(statusId);
  // Comes last in the style arrays below, so its colour wins over theirs; null changes nothing.
  const muted = isOver ? { color: OVER } : null;
  // The banner is a touchable inside the card's touchable. The inner one takes the press, so it
  // calls `onPressSupplementInfo` without also calling `onPress`. Without a status there is no
  // label, and without a sender's name the foot shows just the id in brackets, such as "(XD3003)".
  return (
    <Touchable style={ListTabStyles.card} activeOpacity={0.8} onPress={() => onPress(item)}>
      <CarAndParts
        car={item}
        carModel={item.carModelName}
        parts={item.userNeed}
        arrow={InquiryImage.arrowRight}
        mutedColor={isOver ? OVER : undefined}
      >
        {statusId ? (
          <Text style={[styles.state, { color: stateColors[statusId] ?? OVER }]}>{InquiryStateText[statusId]}</Text>
        ) : null}
      </CarAndParts>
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

/**
 * The banner's negative margin takes it 24 beyond the content on either side, and its padding of
 * 24 brings the text back in line with the rows above. Change the two together.
 */
const styles = StyleSheet.create({
  state: { fontSize: getRealSize(26), lineHeight: getRealSize(42) },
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
