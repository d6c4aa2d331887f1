import { checkVinCode } from '#/core/format/validators';

export const VIN_LENGTH = 17;
/** From here on "确定" takes a VIN: older cars have short ones. */
export const LEAST_LENGTH = 10;

const isWithOneMore = (text: string, vin: string) =>
  text.length === vin.length + 1 && [...text].some((_key, at) => text.slice(0, at) + text.slice(at + 1) === vin);

/**
 * What the field shows of a typed text. A key too many within a complete VIN is dropped: else it would push out the
 * last character, and the VIN would be another car's.
 */
export const typedVin = (text: string, shown: string) =>
  shown.length === VIN_LENGTH && isWithOneMore(text, shown) ? shown : text.slice(0, VIN_LENGTH);

/** Why this text can't be looked up, in the user's words; undefined when it can. */
export const vinFault = (vin: string) => {
  if (!vin) return '请输入VIN码';
  return checkVinCode(vin) ? undefined : '请输入有效VIN码';
};
