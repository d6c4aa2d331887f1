import { useState } from 'react';
import { sampleVins } from '../../platform/identification/sampleCars';
import { Choices, Sheet } from './Sheet';

const notes: Partial<Record<string, string>> = {
  oneModel: '一个车型',
  twoBrands: '两个品牌',
  twoModelsOfOneBrand: '同一品牌两个车型',
  unsupportedBrand: '含不支持的品牌',
  short: '不足 17 位',
  none: '查无车型',
  refused: '查询被拒绝',
};

type Props = { onScan: (vinCode: string) => void; onFail: () => void };

/** The camera's view, with VINs in place of cars. */
export const Scanner = ({ onScan, onFail }: Props) => {
  const [vin, setVin] = useState('');
  return (
    <Sheet title="扫描 VIN 码" onRefuse={onFail}>
      <Choices
        choices={Object.entries(sampleVins).map(([name, value]) => ({
          label: value,
          value,
          note: notes[name] ?? name,
        }))}
        onChoose={onScan}
      />
      <footer>
        <input
          aria-label="其他 VIN"
          placeholder="其他 VIN"
          value={vin}
          onChange={({ target }) => setVin(target.value)}
        />
        <button type="button" className="main" disabled={!vin} onClick={() => onScan(vin)}>
          确定
        </button>
      </footer>
    </Sheet>
  );
};
