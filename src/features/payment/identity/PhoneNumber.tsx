import { useState } from 'react';
import { InputRow } from './InputRow';

type Props = {
  /** A given number can be neither changed nor cleared. */
  phoneNumber: string;
  editable: boolean;
  autoFocus: boolean;
  /** Gets the digits in groups, as they are shown. */
  onChangeValue?: ((phone: string) => void) | undefined;
};

export const PhoneNumber = ({ phoneNumber, editable, autoFocus, onChangeValue }: Props) => {
  const [phone, setPhone] = useState('');
  return (
    <InputRow
      label="手机号"
      type="phone"
      placeholder="11位手机号"
      maxLength={13}
      autoComplete="tel"
      autoFocus={autoFocus}
      editable={editable && !phoneNumber}
      value={phoneNumber || phone}
      onChangeText={(typed) => {
        setPhone(typed);
        onChangeValue?.(typed);
      }}
    />
  );
};
