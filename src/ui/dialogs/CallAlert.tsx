import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { getContactNumber, makePhoneCall } from '#/core/host/phoneCalls';
import { ZuAlert } from './ZuAlert';

type Props = {
  visible: boolean;
  onClose: () => void;
  title: string;
  /** What the call is for. */
  purpose: string;
  buttonText: string;
};

/** Offers a call to the platform's people. */
export const CallAlert = ({ visible, onClose, title, purpose, buttonText }: Props) => {
  const [contactNumber, setContactNumber] = useState('');
  // The host may have learnt the number since the page was opened.
  useEffect(() => {
    if (visible) getContactNumber().then(setContactNumber);
  }, [visible]);
  return (
    <ZuAlert
      visible={visible}
      hideModal={onClose}
      title={title}
      content={`拨打电话 ${contactNumber} ${purpose}`}
      contentViewStyle={styles.content}
      buttonText={buttonText}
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
