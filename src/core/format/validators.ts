import { Toast } from '#/core/host/Toast';
import { regExpTester } from './patterns';
import { filterSpace } from './texts';

type Text = string | null | undefined;

const orToast = (isValid: boolean, complaint: string) => {
  if (!isValid) Toast.info(complaint);
  return isValid;
};

export const checkVinCode = (text?: Text) => regExpTester({ vinCode: text ?? '' });

export const checkPartsNumber = (text?: Text) => regExpTester({ partNumber: text ?? '' });

export const isInteger = (value: unknown) => /^\d*$/.test(String(value));

export const checkCellPhoneNumber = (text?: Text, showToast = true) => {
  const isValid = regExpTester({ mobilephone: text ?? '' });
  return showToast ? orToast(isValid, '请输入正确的手机号格式') : isValid;
};

export const checkNewPassword = (text?: Text) =>
  orToast(regExpTester({ password: text ?? '' }), '请输入8-26位，且同时包含大、小字母、数字、符号中的3种或以上密码');

export const checkVerifyCode = (text?: Text) => orToast(text?.length === 6, '请输入正确验证码');

const provinces = /^(1[1-5]|2[1-3]|3[1-7]|4[1-6]|5[0-4]|6[1-5]|71|8[12]|91)/;
const weights = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];
const checkMarks = '10X98765432';

const isPastDate = (digits: string) => {
  const [year, month, day] = [digits.slice(0, 4), digits.slice(4, 6), digits.slice(6)].map(Number) as [
    number,
    number,
    number,
  ];
  const date = new Date(year, month - 1, day);
  return date.getMonth() === month - 1 && date.getDate() === day && date.getTime() < Date.now();
};

/** A resident identity number: a province, a birthday, and the check mark that its digits give. */
export const checkID = (text: string) => {
  const id = filterSpace(text).toUpperCase();
  if (!regExpTester({ identityNumber: id }) || !provinces.test(id) || !isPastDate(id.slice(6, 14))) return false;
  const sum = weights.reduce((total, weight, place) => total + weight * Number(id[place]), 0);
  return id[17] === checkMarks[sum % 11];
};
