import { CONFIRM_PARTS } from '#/core/constants/texts';
import { CallAlert } from '#/ui/dialogs/CallAlert';

/** The way to buy parts of a car that isn't known by its VIN. */
export const PhoneAlert = (props: { visible: boolean; onClose: () => void }) => (
  <CallAlert
    {...props}
    title={CONFIRM_PARTS.purchaseParts}
    textOf={(contactNumber) => `拨打电话 ${contactNumber} 采购配件`}
    buttonText={CONFIRM_PARTS.purchasePartsComfirm}
  />
);
