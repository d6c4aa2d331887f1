import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { RNToRNEvent } from '#/core/events/RNToRNEvent';

export const PlateKeyboardType = { PROVINCE: 'province', NORMAL: 'normal' } as const;
export type PlateLayout = (typeof PlateKeyboardType)[keyof typeof PlateKeyboardType];

declare module '#/core/events/deviceEvents' {
  interface DeviceEvents {
    [RNToRNEvent.PLATE_KEYBOARD_CHANGE_TYPE]: PlateLayout;
  }
}

type Layout = { switchKey: string; rows: string[] };

export const plateLayouts: Record<PlateLayout, Layout> = {
  province: {
    switchKey: 'ABC',
    rows: ['京津渝沪冀晋辽吉黑苏', '浙皖闽赣鲁豫鄂湘粤琼', '川贵云陕甘青蒙桂宁新', '藏使领警学港澳'],
  },
  normal: { switchKey: '省份', rows: ['1234567890', 'QWERTYUIOP', 'ASDFGHJKL', 'ZXCVBNM'] },
};

let wanted: PlateLayout = PlateKeyboardType.PROVINCE;

/** The layout asked for last: the keyboard may be mounted only after the input has asked. */
export const wantedLayout = () => wanted;

/** Asks the keyboard, a root of its own, for the keys that a cell needs. */
export const askForLayout = (cell: number) => {
  wanted = cell === 0 ? PlateKeyboardType.PROVINCE : PlateKeyboardType.NORMAL;
  emitDeviceEvent(RNToRNEvent.PLATE_KEYBOARD_CHANGE_TYPE, wanted);
};
