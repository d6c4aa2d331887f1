/*
 * Small checks and helpers for values: input validation, number texts, comparison, copying, random
 * numbers and scroll position. `checkID` is the longest path: it tests the shape, the province and
 * the birthday before it computes the check mark. The others stand mostly alone and keep no state.
 */
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { regExpTester } from '#/core/format/patterns';
import { filterSpace } from '#/core/format/texts';
import { orToast, type Text } from '#/core/format/validators';
import { isEmpty } from '#/core/format/values';

export const checkPartsNumber = (text?: Text) => regExpTester({ partNumber: text ?? '' });
/**
 * Only digits pass, so a minus sign or a decimal point fails, while an empty string passes.
 */
export const isInteger = (value: unknown) => /^\d*$/.test(String(value));
export const checkVerifyCode = (text?: Text) => orToast(text?.length === 6, '请输入正确验证码');
const provinces = /^(1[1-5]|2[1-3]|3[1-7]|4[1-6]|5[0-4]|6[1-5]|71|8[12]|91)/;
/**
 * One weight for each of the first seventeen digits, in order.
 */
const weights = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];
/**
 * Indexed by the weighted sum modulo 11: remainder 0 gives 1, and remainder 2 gives X.
 */
const checkMarks = '10X98765432';
const isPastDate = (digits: string) => {
  const [year, month, day] = [digits.slice(0, 4), digits.slice(4, 6), digits.slice(6)].map(Number) as [
    number,
    number,
    number,
  ];
  // Date rolls impossible days over: 30 February becomes a day in March. Comparing month and day
  // afterwards exposes that.
  const date = new Date(year, month - 1, day);
  return date.getMonth() === month - 1 && date.getDate() === day && date.getTime() < Date.now();
};

/** A resident identity number: a province, a birthday, and the check mark that its digits give. */
export const checkID = (text: string) => {
  // Upper case lets a typed "x" match the X of `checkMarks`.
  const id = filterSpace(text).toUpperCase();
  // The shape is tested first; the slice and the sum below rely on fixed positions.
  if (!regExpTester({ identityNumber: id }) || !provinces.test(id) || !isPastDate(id.slice(6, 14))) return false;
  const sum = weights.reduce((total, weight, place) => total + weight * Number(id[place]), 0);
  return id[17] === checkMarks[sum % 11];
};

export const formatUnknown = <Value>(value: Value, fallback = 'UNKNOWN') => (isEmpty(value) ? fallback : value);
/**
 * Only the whole part is grouped: 1234567.891 gives 1,234,567.891. `\B` keeps a comma from the
 * front of 123456.
 */
export const formatThousand = (value: number | string) => {
  const [whole = '', ...decimals] = String(value).split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...decimals].join('.');
};

/**
 * The copy goes through JSON: dates become strings, and object fields that are undefined or
 * functions are lost.
 */
export const deepClone = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value));
type Fields = Record<string, unknown>;
export const shallowEqual = (one: unknown, other: unknown) => {
  // With `Object.is`, NaN equals itself, but 0 and -0 differ.
  if (Object.is(one, other)) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  // Equal key counts plus each key found in the other object mean the same set of keys. `hasOwn`
  // tells a missing field from an undefined one.
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every((key) => Object.hasOwn(other, key) && Object.is((one as Fields)[key], (other as Fields)[key]))
  );
};

export const randomNum = (bound: number) => Math.random() * bound;
/** A whole number between the two, both included. */
export const getRandomNum = (lower: number, upper: number) => lower + Math.floor(Math.random() * (upper - lower + 1));
/**
 * The 4 stays fixed, and y becomes 8, 9, A or B, as a version 4 UUID requires. Letters are upper
 * case.
 */
export const genUuid = () =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) =>
    (place === 'x' ? getRandomNum(0, 15) : getRandomNum(8, 11)).toString(16).toUpperCase(),
  );
export const isScrollEndReached = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
  const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
  // Content shorter than the view never counts as scrolled to its end.
  const isFilled = contentSize.height >= layoutMeasurement.height;
  return isFilled && contentOffset.y + layoutMeasurement.height >= contentSize.height;
};
