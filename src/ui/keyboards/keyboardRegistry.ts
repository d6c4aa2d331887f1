import type { ComponentType } from 'react';

/** The keyboards that the host knows by name. */
export type KeyboardType = 'VinKeyboard' | 'PlateKeyboard';

/** The text input that a keyboard writes to, by its native handle. */
export type KeyboardProps = { tag: number };

const keyboards = new Map<string, () => ComponentType<KeyboardProps>>();

export const registerKeyboard = (type: KeyboardType, factory: () => ComponentType<KeyboardProps>) => {
  keyboards.set(type, factory);
};

export const keyboardOf = (type: string) => keyboards.get(type)?.();
