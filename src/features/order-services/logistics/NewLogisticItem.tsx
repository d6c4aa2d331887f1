import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '#/core/host/Toast';
import type { LogisticsStation } from '#/features/order-services/settle/settleView';
import { ViewColor } from '#/theme/palette';
import { useVisible } from '#/ui/dialogs/useVisible';
import { LogisticModal } from './LogisticModal';
import { getTabsViewModel, type LogisticsOption, PICKED_INSTORE } from './logisticsOptions';
import type { PickupAddress } from './logisticsRecords';
import { PickupAddresses } from './PickupAddresses';
import { StationBar } from './StationBar';

type Props = {
  station: LogisticsStation;
  defaultValue?: LogisticsOption[];
  pickupAddressDTOS?: PickupAddress[];
  isLast?: boolean;
  /** The user's store has closed the choice. */
  isRecommend?: boolean;
  /** Says whether the sheet may open. */
  onPress?: () => boolean;
  onConfirm?: (station: LogisticsStation, chain: LogisticsOption[]) => void;
  selectLogisticsAccessibilityLabel?: string;
  closeAccessibilityLabel?: string;
};

const nothing: LogisticsOption[] = [];
const titlesOf = (chain: LogisticsOption[]) => chain.map(({ title }) => title).join('/');

/** How the goods of a warehouse travel, where the user chooses among companies. */
export const NewLogisticItem = ({
  station,
  defaultValue = nothing,
  pickupAddressDTOS = [],
  isLast = false,
  isRecommend = false,
  onPress,
  onConfirm,
  selectLogisticsAccessibilityLabel,
  closeAccessibilityLabel = '',
}: Props) => {
  const [isShown, sheet] = useVisible();
  // The sheet opens where it was left, until other logistics are in force.
  const [kept, setKept] = useState({ inForce: titlesOf(defaultValue), chain: defaultValue });
  if (titlesOf(defaultValue) !== kept.inForce) setKept({ inForce: titlesOf(defaultValue), chain: defaultValue });

  const handleLogistic = () => {
    if (isRecommend) Toast.info('您所在门店已关闭物流选择');
    else if (!onPress || onPress()) sheet.show();
  };
  const hasRule = !isLast && defaultValue[0]?.code !== PICKED_INSTORE;

  return (
    <View style={hasRule ? styles.rule : null}>
      <StationBar
        from={`${station.facilityName}发货`}
        chosen={defaultValue}
        canOpen={!isRecommend}
        accessibilityLabel={selectLogisticsAccessibilityLabel}
        onPress={handleLogistic}
      />
      <PickupAddresses station={station} chosen={defaultValue} addresses={pickupAddressDTOS} hasRule />
      <LogisticModal
        visible={isShown}
        dataSource={getTabsViewModel(station)}
        defaultValue={kept.chain}
        onClose={sheet.hide}
        onChange={(chain) => setKept({ ...kept, chain })}
        onConfirm={(chain) => onConfirm?.(station, chain)}
        closeAccessibilityLabel={closeAccessibilityLabel}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  rule: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: ViewColor.BORDER_COLOR },
});
