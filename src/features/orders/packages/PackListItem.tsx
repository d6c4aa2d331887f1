import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { openHostPage } from '#/core/navigation/hostPages';
import { TextColor, ViewColor } from '#/theme/palette';
import { OrderImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { goodsText } from './goodsText';
import type { OrderPackage } from './packagesService';

type Props = { itemInfo: OrderPackage; orderId: string; isInquiryOrder: boolean };

/** One package, which opens its way on the map of its carrier. */
export const PackListItem = ({ itemInfo, orderId, isInquiryOrder }: Props) => {
  const { shipGroupId, logisticsNumber, logisticsCompany, latestLogistics, productNames, quantity } = itemInfo;
  const goods = goodsText(productNames, isInquiryOrder);
  const toLogistics = () =>
    openHostPage('order/logisticsInfo', { orderId, shipGroupSeqId: shipGroupId, logisticsNumber, logisticsCompany });

  return (
    <Touchable onPress={toLogistics} style={styles.card}>
      <View style={styles.head}>
        <Image source={OrderImage.packIcon} style={styles.icon} />
        <Text style={styles.name}>{`${itemInfo.shipGroupName}  ${itemInfo.statusName}`}</Text>
        <Text numberOfLines={1} style={styles.company}>
          {logisticsCompany}
        </Text>
      </View>
      {latestLogistics || goods ? (
        <View style={styles.middle}>
          {latestLogistics ? (
            <Text numberOfLines={1} style={styles.latest}>
              {latestLogistics}
            </Text>
          ) : null}
          {goods ? (
            <Text numberOfLines={quantity} style={styles.goods}>
              {goods}
            </Text>
          ) : null}
        </View>
      ) : null}
      <Text style={styles.count}>{`共${quantity}件商品`}</Text>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  card: {
    marginHorizontal: getRealSize(15),
    marginBottom: getRealSize(26),
    paddingHorizontal: getRealSize(24),
    borderRadius: getRealSize(18),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  head: { minHeight: getRealSize(88), paddingVertical: getRealSize(16), flexDirection: 'row', alignItems: 'center' },
  icon: { width: getRealSize(32), height: getRealSize(32), marginRight: getRealSize(12) },
  name: {
    flex: 1,
    fontSize: getRealSize(28),
    lineHeight: getRealSize(40),
    fontWeight: 'bold',
    color: TextColor.MAIN_TEXT,
  },
  company: {
    maxWidth: '45%',
    marginLeft: getRealSize(16),
    fontSize: getRealSize(26),
    color: TextColor.REMARK_TEXT_LIGHT,
  },
  middle: {
    paddingVertical: getRealSize(16),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: ViewColor.SPLIT_LINE,
  },
  latest: {
    marginBottom: getRealSize(8),
    fontSize: getRealSize(26),
    lineHeight: getRealSize(40),
    color: TextColor.MAIN_TEXT,
  },
  goods: { fontSize: getRealSize(26), lineHeight: getRealSize(40), color: TextColor.REMARK_TEXT_DARK },
  count: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: ViewColor.SPLIT_LINE,
    fontSize: getRealSize(26),
    lineHeight: getRealSize(72),
    textAlign: 'right',
    color: TextColor.REMARK_TEXT_LIGHT,
  },
});
