import type { ComponentProps } from 'react';
import { TextSingleInput } from './TextSingleInput';

type Props = Pick<ComponentProps<typeof TextSingleInput>, 'value' | 'onChangeText'>;

const LENGTH = 11;

export const PhoneInput = (props: Props) => (
  <TextSingleInput {...props} label="手机号" placeholder="请输入手机号" keyboardType="phone-pad" maxLength={LENGTH} />
);
