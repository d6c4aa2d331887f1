/*
 * Tests typed text against a named pattern, taking missing text as empty, and reports failures in
 * a toast where asked.
 */
import { Toast } from '#/core/host/Toast';
import { regExpTester } from './patterns';

export type Text = string | null | undefined;

export const orToast = (isValid: boolean, complaint: string) => {
  if (!isValid) Toast.info(complaint);
  return isValid;
};

/**
 * Empty text passes, since the pattern allows zero characters.
 */
export const checkVinCode = (text?: Text) => regExpTester({ vinCode: text ?? '' });

export const checkCellPhoneNumber = (text?: Text, showToast = true) => {
  const isValid = regExpTester({ mobilephone: text ?? '' });
  return showToast ? orToast(isValid, '请输入正确的手机号格式') : isValid;
};

export const checkNewPassword = (text?: Text) =>
  orToast(regExpTester({ password: text ?? '' }), '请输入8-26位，且同时包含大、小字母、数字、符号中的3种或以上密码');
