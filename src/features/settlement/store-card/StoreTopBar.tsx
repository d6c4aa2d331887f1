/*
 * Shows the store's name and below it at most one line on its working hours. On a day off with a
 * known next working day it says that the store rests; on a working day it shows the cut-off
 * times, if there are some. The two conditions exclude each other through todayIsWeekday.
 */
import { ImageBackground, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { formatUTCTime } from '#/core/format/instants';
import type { StoreLabel } from '#/features/order-services/settle/settleService';
import { TextColor } from '#/theme/palette';
import { QuoteImage } from '#/theme/pictures';
import { IconFont } from '#/ui/pictures/IconFont';
import { ZuCutoffTime } from '#/ui/popovers/ZuCutoffTime';
import { Text } from '#/ui/text/Text';

type Props = { storeName: string; label: StoreLabel | undefined };

/** "12月28日", by the platform's calendar. */
const dayOf = (time: number | string) => {
  // Takes month and day from the front of the formatted time: "2024-12-28" gives "12" and "28".
  // Text of another form gives no match, and the empty array leaves both undefined.
  const [, month, day] = /^\d+-(\d\d)-(\d\d)/.exec(formatUTCTime(time)) ?? [];
  // Undefined when nothing matched, which lets the caller drop the date.
  return month && `${month}月${day}日`;
};

/** The store, and when it deals with an order. */
export const StoreTopBar = ({ storeName, label }: Props) => {
  // Without a label the day counts as a working day, so a store is not shown as resting for want
  // of data.
  const { todayIsWeekday = true, nextWeekday } = label?.storeWeekday ?? {};
  const cutOffTimes = label?.cutOffTimes ?? [];
  // If the date can't be read, the line still says that the store rests, but leaves out when
  // orders are dealt with.
  const nextDay = nextWeekday && dayOf(nextWeekday);
  return (
    <ImageBackground source={QuoteImage.cartStoreBg} resizeMode="stretch" style={styles.bar}>
      <View style={styles.row}>
        <IconFont name="shop" size={getRealSize(30)} color={TextColor.MAIN_TEXT} />
        <Text numberOfLines={1} style={styles.name}>
          {storeName}
        </Text>
      </View>
      {!todayIsWeekday && nextWeekday ? (
        <Text style={styles.rest}>商家休息中{nextDay ? `,${nextDay}营业后处理订单` : ''}</Text>
      ) : null}
      {todayIsWeekday && cutOffTimes.length > 0 ? <ZuCutoffTime cutOffTimes={cutOffTimes} excursionX={10} /> : null}
    </ImageBackground>
  );
};

const styles = StyleSheet.create({
  bar: {
    justifyContent: 'center',
    minHeight: getRealSize(96),
    paddingHorizontal: getRealSize(20),
    paddingVertical: getRealSize(10),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(12), maxWidth: '82%' },
  name: { flexShrink: 1, fontSize: getRealSize(30), fontWeight: '500', color: TextColor.MAIN_TEXT },
  rest: { marginTop: getRealSize(6), fontSize: getRealSize(22), color: TextColor.ORANGE_DEEP_TEXT },
});
