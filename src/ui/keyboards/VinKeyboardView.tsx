import { getRealSize } from '#/core/device/size';
import type { KeyboardFaceProps } from './KeyBoard';
import { BackSpaceCell, KeyboardCellRow } from './KeyboardCell';
import { KeyboardFace } from './KeyboardFace';

const rows = ['1234567890', 'QWERTYUIOP', 'ASDFGHJKL', 'ZXCVBNM'].map((keys) => [...keys]);

/** They look like digits: no VIN holds them. */
const neverInVin = ['I', 'O', 'Q'];

const sizes = {
  bar: getRealSize(85),
  finishText: getRealSize(31),
  finishPadding: getRealSize(25),
  rowPadding: getRealSize(5),
  rowSpace: getRealSize(20),
};

export const VinKeyboardView = ({ onKeyPress, onDelete }: Pick<KeyboardFaceProps, 'onKeyPress' | 'onDelete'>) => (
  <KeyboardFace
    sizes={sizes}
    rows={rows.map((list, index) => (
      <>
        <KeyboardCellRow list={list} disableText={neverInVin} onKeyPress={onKeyPress} />
        {index === rows.length - 1 && <BackSpaceCell onClick={onDelete} />}
      </>
    ))}
  />
);
