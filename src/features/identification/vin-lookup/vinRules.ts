import { checkVinCode } from '#/core/format/validators';

export const VIN_LENGTH = 17;
/** From here on "确定" takes a VIN: older cars have short ones. */
export const LEAST_LENGTH = 10;

/** Why this text can't be looked up, in the user's words; undefined when it can. */
export const vinFault = (vin: string) => {
  if (!vin) return '请输入VIN码';
  return checkVinCode(vin) ? undefined : '请输入有效VIN码';
};
