import { useState } from 'react';
import { RNToRNEvent } from '#/core/events/RNToRNEvent';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import type { KeyboardFaceProps } from '#/ui/keyboards/KeyBoard';
import { BackSpaceCell, KeyboardCellRow, OperationCell } from '#/ui/keyboards/KeyboardCell';
import { KeyboardFace } from '#/ui/keyboards/KeyboardFace';
import { PlateKeyboardType, plateLayouts, wantedLayout } from './plateLayouts';

const { NORMAL, PROVINCE } = PlateKeyboardType;
const sizes = { bar: 46, finishText: 17, finishPadding: 14, rowPadding: 2, rowSpace: 13 };

export const PlateKeyboardView = ({ onKeyPress, onDelete }: Pick<KeyboardFaceProps, 'onKeyPress' | 'onDelete'>) => {
  const [layout, setLayout] = useState(wantedLayout);
  useDeviceEvent(RNToRNEvent.PLATE_KEYBOARD_CHANGE_TYPE, (wanted) => setLayout(wanted ?? wantedLayout()));
  const { switchKey, rows } = plateLayouts[layout] ?? plateLayouts.province;

  return (
    <KeyboardFace
      sizes={sizes}
      rows={rows.map((keys, index) => {
        const characters = <KeyboardCellRow list={[...keys]} onKeyPress={onKeyPress} />;
        if (index < rows.length - 1) return characters;
        return (
          <>
            <OperationCell text={switchKey} onClick={() => setLayout(layout === NORMAL ? PROVINCE : NORMAL)} />
            {characters}
            <BackSpaceCell onClick={onDelete} />
          </>
        );
      })}
    />
  );
};
