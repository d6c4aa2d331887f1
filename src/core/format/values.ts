import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Whether there is nothing in it: no text, no members, no number. Zero, true and false are something. */
export const isEmpty = (value: unknown) => {
  if (typeof value === 'string') return value.trim() === '';
  if (Array.isArray(value)) return value.length === 0;
  if (isPlainObject(value)) return Object.keys(value).length === 0;
  return value == null || Number.isNaN(value);
};

export const formatString = <Value>(value: Value) => value || '';
export const formatNum = <Value>(value: Value) => value || 0;
export const formatUnknown = <Value>(value: Value, fallback = 'UNKNOWN') => (isEmpty(value) ? fallback : value);

/** "1,234.5" as a number; absent for no text. */
export const formatUnThousand = (text?: string | null) => (text ? Number(text.replace(/,/g, '')) : undefined);

export const formatThousand = (value: number | string) => {
  const [whole = '', ...decimals] = String(value).split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...decimals].join('.');
};

/** A number with two decimals; a text is taken as already written. */
export const fixedTwoDecimal = (value: unknown) => (typeof value === 'string' ? value : Number(value || 0).toFixed(2));

export const deepClone = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value));

type Fields = Record<string, unknown>;

export const shallowEqual = (one: unknown, other: unknown) => {
  if (Object.is(one, other)) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every((key) => Object.hasOwn(other, key) && Object.is((one as Fields)[key], (other as Fields)[key]))
  );
};

export const randomNum = (bound: number) => Math.random() * bound;

/** A whole number between the two, both included. */
export const getRandomNum = (lower: number, upper: number) => lower + Math.floor(Math.random() * (upper - lower + 1));

export const genUuid = () =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) =>
    (place === 'x' ? getRandomNum(0, 15) : getRandomNum(8, 11)).toString(16).toUpperCase(),
  );

export const isScrollEndReached = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
  const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
  const isFilled = contentSize.height >= layoutMeasurement.height;
  return isFilled && contentOffset.y + layoutMeasurement.height >= contentSize.height;
};
