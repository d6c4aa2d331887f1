import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { ZuAlertTinted } from '#/ui/dialogs/ZuAlertTinted';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';
import { Text } from '#/ui/text/Text';
import { CLOSED } from './cashierParams';
import { type Cashier, isCreditLocked } from './cashierRecord';
import { PasswordFailContent } from './PasswordFailContent';

type Props = {
  cashier: Cashier;
  change: (changed: Partial<Cashier>) => void;
  onLeave: () => void;
  onPayRest: () => void;
  onSeeOrder: () => void;
  onTryPassword: () => void;
  onRecoverPassword: () => void;
  onPayOnline: () => void;
  onRefresh: () => void;
  question: { visible: boolean; hideModal: () => void; onUnpaid: () => void; onPaid: () => void };
};

type OverdueProps = { orderIds: string[]; style?: StyleProp<ViewStyle> };

const OverdueOrders = ({ orderIds, style }: OverdueProps) => (
  <View style={[styles.orders, style]}>
    {orderIds.map((orderId, index) => (
      <Text key={orderId} style={styles.order}>
        {index === 0 ? '订单号：' : null}
        {orderId}
      </Text>
    ))}
  </View>
);

/** All that a payment can lead to beside its result. */
export const CashierDialogs = ({
  cashier,
  change,
  onLeave,
  onPayRest,
  onSeeOrder,
  onTryPassword,
  onRecoverPassword,
  onPayOnline,
  onRefresh,
  question,
}: Props) => {
  const { info, orderIds, overdue, isOverdueShown, unPayableOrderIds, pwFailTimes } = cashier;
  const isFollowed = cashier.followed !== undefined;
  const isLocked = isCreditLocked(cashier);
  const overdueDialog = (kind: typeof overdue) => ({
    visible: isOverdueShown && overdue === kind && !isFollowed,
    // Put aside, the dialog comes back with the next press; only its buttons settle it. With nothing on show behind it there
    // would be no such press: then it leads on to what can still be paid.
    hideModal: (isPutAside = false) => {
      change({ isOverdueShown: false, isOverdueUnread: isPutAside && info !== undefined });
      if (isPutAside && !info && orderIds.length > 0) onPayRest();
    },
    params: true,
  });
  return (
    <>
      <ZuConfirm
        visible={cashier.isPasswordWrong && !isFollowed}
        hideModal={() => change({ isPasswordWrong: false })}
        isAutoCloseModal={false}
        title={isLocked ? undefined : '支付密码错误'}
        content={
          <View>
            <PasswordFailContent pwFailTimes={pwFailTimes} />
          </View>
        }
        buttons={[
          { text: '找回密码', onPress: onRecoverPassword },
          isLocked ? { text: '在线支付', onPress: onPayOnline } : { text: '重试', onPress: onTryPassword },
        ]}
      />
      <ZuAlertTinted
        {...overdueDialog('all')}
        title={CLOSED}
        content={<OverdueOrders orderIds={unPayableOrderIds} style={styles.inset} />}
        buttonText="知道了"
        onPress={onLeave}
        boxStyle={styles.box}
      />
      <ZuConfirm
        {...overdueDialog('part')}
        title={CLOSED}
        content={<OverdueOrders orderIds={unPayableOrderIds} />}
        buttons={[
          { text: '返回查看', onPress: onLeave },
          { text: '支付其余订单', onPress: onPayRest },
        ]}
      />
      <ZuAlertTinted
        {...overdueDialog('one')}
        title="当前订单已超时，已被系统关闭"
        buttonText="查看详情"
        onPress={onSeeOrder}
        boxStyle={styles.box}
      />
      <ZuAlertTinted
        visible={cashier.hasAmountChanged && !isFollowed}
        hideModal={() => change({ hasAmountChanged: false })}
        content="支付金额有变动，请核对再支付"
        buttonText="我知道了"
        onPress={onRefresh}
      />
      <ZuConfirm
        visible={question.visible && !isFollowed}
        hideModal={question.hideModal}
        title="温馨提示"
        content="如您已完成支付，请点击已支付，稍后刷新订单查看结果"
        buttons={[
          { text: '未支付', onPress: question.onUnpaid },
          { text: '已支付', onPress: question.onPaid },
        ]}
      />
      <ZuConfirm
        visible={cashier.isUnregistered}
        hideModal={() => change({ isUnregistered: false })}
        isAutoCloseModal={false}
        title="失败提示"
        content={'贵司 [工商注册号] 缺失\n请联系客服完善补充'}
        buttons={[
          { text: '取消', onPress: onLeave },
          // Assumed: the host has told of no way to its customer service from here.
          { text: '联系客服' },
        ]}
      />
    </>
  );
};

const styles = StyleSheet.create({
  box: { width: getRealSize(610) },
  orders: { alignSelf: 'stretch', marginTop: getRealSize(20) },
  inset: { marginHorizontal: getRealSize(40) },
  order: {
    fontSize: getRealSize(24),
    lineHeight: getRealSize(36),
    textAlign: 'right',
    color: TextColor.REMARK_TEXT_LIGHT,
  },
});
