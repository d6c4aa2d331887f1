/*
 * Puts the VIN and licence plate inputs on a page with their own keyboards. VinField and Plate
 * each hold the typed text and feed it back as value, so the keys have a visible effect.
 */
import { useState } from 'react';
import { TextColor } from '#/theme/palette';
import { CustomKeyboardInput } from '#/ui/keyboards/CustomKeyboardInput';
import { PlateInput } from '#/ui/keyboards/plate-input/PlateInput';
import { Padded } from '../Padded';
import type { Section } from '../Section';

const VinField = () => {
  const [vin, setVin] = useState('');
  return (
    <Padded>
      <CustomKeyboardInput
        customKeyboardType="VinKeyboard"
        placeholder="VIN码"
        placeholderTextColor={TextColor.PLACEHOLDER_TEXT}
        value={vin}
        onChangeText={setVin}
      />
    </Padded>
  );
};

/**
 * The start text is read on the first render only. The new-energy styles go to each plate,
 * whatever its length; the samples cover both forms, 8 characters for 粤AD12345 and 7 for 京A12345.
 */
const Plate = ({ start = '', disabled = false }) => {
  const [plate, setPlate] = useState(start);
  return (
    <PlateInput
      value={plate}
      onChangeText={setPlate}
      disabled={disabled}
      newEnergyStyle={{ backgroundColor: '#D7EFD7' }}
      newEnergyTextStyle={{ color: '#18A82F' }}
    />
  );
};

export const keyboards: Section = {
  title: 'Keyboards',
  states: {
    VIN码: <VinField />,
    车牌: <Plate />,
    新能源车牌: <Plate start="粤AD12345" />,
    不可编辑: <Plate start="京A12345" disabled />,
  },
};
