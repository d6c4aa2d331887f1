import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { getContactNumber, makePhoneCall } from '#/core/host/phoneCalls';
import { ZuAlert } from './ZuAlert';

type Props = {
  visible: boolean;
  onClose: () => void;
  title: string;
  /** Says whom the call reaches, and what for. */
  textOf: (contactNumber: string) => string;
  buttonText: string;
};

/** Offers a call to the platform's people. */
export const CallAlert = ({ visible, onClose, title, textOf, buttonText }: Props) => {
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
      content={textOf(contactNumber)}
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
