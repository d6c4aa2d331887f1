import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { getContactNumber, makePhoneCall } from '#/core/host/phoneCalls';
import { ZuAlert } from '#/ui/dialogs/ZuAlert';

/** The way to customer service: a call. */
export const ContactAlert = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => {
  const [contactNumber, setContactNumber] = useState('');
  useEffect(() => {
    getContactNumber().then(setContactNumber);
  }, []);
  return (
    <ZuAlert
      visible={visible}
      hideModal={onClose}
      title="联系客服"
      content={`拨打电话 ${contactNumber} 联系客服`}
      contentViewStyle={styles.content}
      buttonText="确定"
      buttonStyle={styles.button}
      boxStyle={styles.box}
      onPress={() => {
        if (contactNumber) makePhoneCall(contactNumber);
      }}
    />
  );
};

const styles = StyleSheet.create({
  box: { paddingHorizontal: getRealSize(48) },
  content: { marginHorizontal: 0 },
  button: { width: getRealSize(514) },
});
