/*
 * Passes each edit through mobileWithin, together with the value before it and a limit of 11, and
 * hands on that result, not the raw text.
 */
import type { ComponentProps } from 'react';
import { mobileWithin } from '#/ui/fields/inputRules';
import { TextSingleInput } from './TextSingleInput';

type Props = Pick<ComponentProps<typeof TextSingleInput>, 'value' | 'onChangeText'>;

const LENGTH = 11;

export const PhoneInput = ({ value = '', onChangeText }: Props) => (
  <TextSingleInput
    label="手机号"
    placeholder="请输入手机号"
    keyboardType="phone-pad"
    value={value}
    onChangeText={(typed) => onChangeText?.(mobileWithin(typed, value, LENGTH))}
  />
);
