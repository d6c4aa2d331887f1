import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { toYuan } from '#/core/format/money';
import { isChosen, listedChannels, onlineAmount, type PayChoice } from '#/features/payment/payChoice';
import type { PayChannel, PaymentInfo } from '#/features/payment/paymentRecords';
import { PayType } from '#/features/payment/payTypes';
import { TextColor, ViewColor } from '#/theme/palette';
import { NewOrderImage, OrderImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { useVisible } from '#/ui/dialogs/useVisible';
import { Text } from '#/ui/text/Text';
import { CreditMethod } from './CreditMethod';
import { MethodHeader } from './MethodHeader';
import { MethodRow } from './MethodRow';

type Props = {
  channels: PayChannel[];
  choice: PayChoice;
  onSelected: (choice: PayChoice) => void;
  /** Absent for ordered goods, for which a deposit is paid: no credit, and no amounts. */
  info?: PaymentInfo | undefined;
};

const pictureOf = (payType: string): ImageSourcePropType | undefined => {
  if (payType === PayType.WECHAT) return OrderImage.weChatPay;
  if (payType === PayType.ALIPAY) return OrderImage.aliPay;
  return payType === PayType.QUICKPAY ? OrderImage.quickPay : undefined;
};

/** All ways to pay: by the company's credit, and online. */
export const ZuPayForm = ({ channels, choice, onSelected, info }: Props) => {
  const [isUnfolded, folded] = useVisible();

  const rows = (listed: PayChannel[]) =>
    listed.map((channel, index) => {
      const { payType, payProduct, payChannelCode, payTypeName } = channel;
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: the platform may name a channel twice, and the rows hold nothing
        <View key={index}>
          {index > 0 ? <View style={styles.rule} /> : null}
          <MethodRow
            picture={pictureOf(payType)}
            name={payTypeName}
            isChosen={isChosen(choice, channel)}
            onPress={() => onSelected({ payType, payProduct, payChannelCode })}
          />
        </View>
      );
    });
  const { shown, folded: hidden } = listedChannels(channels);

  return (
    <View style={styles.form}>
      {info?.creditEnable ? (
        <CreditMethod
          info={info}
          isChosen={choice.payType === info.creditType}
          onChoose={() => onSelected({ payType: info.creditType, payProduct: '', payChannelCode: '' })}
        />
      ) : null}
      {channels.length > 0 ? (
        <View style={styles.card}>
          <MethodHeader
            title="在线支付"
            amount={info && toYuan(onlineAmount(info))}
            reduction={info?.payOnlineReduce}
          />
          <View style={styles.rule} />
          {rows(shown)}
          {hidden.length > 0 ? (
            <>
              <View style={styles.rule} />
              {isUnfolded ? rows(hidden) : null}
              <Touchable onPress={folded.toggle} style={styles.fold}>
                <Text style={styles.foldText}>{isUnfolded ? '收起' : '展开'}</Text>
                <Image
                  source={isUnfolded ? NewOrderImage.payUpArrow : NewOrderImage.payDownArrow}
                  style={styles.arrow}
                />
              </Touchable>
            </>
          ) : null}
        </View>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  form: { alignSelf: 'stretch', marginTop: getRealSize(16) },
  card: {
    marginTop: getRealSize(16),
    borderRadius: getRealSize(18),
    backgroundColor: ViewColor.ZU_WHITE,
    overflow: 'hidden',
  },
  rule: { height: 1, marginHorizontal: getRealSize(20), backgroundColor: ViewColor.SPLIT_LINE },
  fold: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: getRealSize(6),
    minHeight: getRealSize(80),
  },
  foldText: { fontSize: getRealSize(24), color: TextColor.TEXT_CLICK },
  arrow: { width: getRealSize(24), height: getRealSize(24) },
});
