import { PaymentToScreen } from '#/core/constants/orders';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { readParams } from './cashierParams';
import { SubmitOrderResultScreen } from './SubmitOrderResultScreen';

/** The route stands for several pages to pay on, of which the host has the others. */
export const PaymentScreen = ({ navigation }: ScreenProps) => {
  const { toScreen, submitOrderData } = readParams(navigation.state.params);
  return toScreen === PaymentToScreen.SubmitOrderResultScreen ? (
    <SubmitOrderResultScreen navigation={navigation} submitOrderData={submitOrderData} />
  ) : null;
};
