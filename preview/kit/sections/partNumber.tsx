/*
 * Shows part numbers from none at all to more than fit on a line, with a brand number beside the
 * original ones in most cases. The last state also mounts PartNumberModal next to a PartNumber
 * that has hasAnimated set.
 */
import { getRealSize } from '#/core/device/size';
import { PartNumber } from '#/ui/part-number/PartNumber';
import { PartNumberModal } from '#/ui/part-number/PartNumberModal';
import { Padded } from '../Padded';
import type { Section } from '../Section';

const numbers = ['4G0 807 065 AB GRU', '8K0807065A', '51-11-7-285-961', '8R0 807 065 & 066'];
/**
 * The middle figure runs from 100 to 119, giving 20 different numbers. The state that uses them
 * also repeats a 9-character brand number 9 times, 81 characters in all, to force wrapping.
 */
const many = Array.from({ length: 20 }, (_, index) => `4G0 807 ${100 + index} AB`);

export const partNumber: Section = {
  title: 'PartNumber',
  states: {
    没有零件号: (
      <Padded>
        <PartNumber />
      </Padded>
    ),
    一个零件号: (
      <Padded>
        <PartNumber brandNumber="BS-20417" originalNumbers={numbers.slice(0, 1)} />
      </Padded>
    ),
    几个零件号: (
      <Padded>
        <PartNumber brandNumber="BS-20417" originalNumbers={numbers} isShowPN />
      </Padded>
    ),
    很多零件号: (
      <Padded>
        <PartNumber brandNumber={'BS-20417-'.repeat(9)} originalNumbers={many} lineBreakWidth={200} />
      </Padded>
    ),
    靠右: (
      <Padded>
        <PartNumber
          brandNumber="BS-20417"
          originalNumbers={numbers}
          isAlignRight={false}
          hasAnimated
          containerStyle={{ marginLeft: getRealSize(330) }}
        />
        <PartNumberModal />
      </Padded>
    ),
  },
};
