import { useEffect, useState } from 'react';
import { CONFIRM_PARTS } from '#/core/constants/texts';
import { getContactNumber, makePhoneCall } from '#/core/host/phoneCalls';
import { ZuAlert } from '#/ui/dialogs/ZuAlert';

/** The way to buy parts of a car that isn't known by its VIN: a call. */
export const PhoneAlert = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => {
  const [contactNumber, setContactNumber] = useState('');
  useEffect(() => {
    getContactNumber().then(setContactNumber);
  }, []);
  return (
    <ZuAlert
      visible={visible}
      hideModal={onClose}
      title={CONFIRM_PARTS.purchaseParts}
      content={`拨打电话 ${contactNumber} 采购配件`}
      buttonText={CONFIRM_PARTS.purchasePartsComfirm}
      onPress={() => makePhoneCall(contactNumber)}
    />
  );
};
