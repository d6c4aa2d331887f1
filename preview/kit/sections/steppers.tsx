/*
 * Shows two quantity fields at their limits and in between, each with a line below that reports
 * what the field told its owner. `Stepper` holds the quantity itself and hands it back to the
 * field, while `Count` gives only a starting number and notes what comes out.
 */
import { useState } from 'react';
import { Toast } from '#/core/host/Toast';
import { ZuCount } from '#/ui/fields/ZuCount';
import { ZuStepper } from '#/ui/fields/ZuStepper';
import { Padded } from '../Padded';
import { Report } from '../Report';
import type { Section } from '../Section';

/**
 * All three callbacks write the same state, and nothing is clamped here: a number outside `min`
 * and `max` would be shown as reported.
 */
const Stepper = ({ start = 3, min = 0, max = 999, isEditable = true }) => {
  const [quantity, setQuantity] = useState(start);
  return (
    <Padded>
      <ZuStepper
        quantity={quantity}
        minQuantity={min}
        maxQuantity={max}
        isEditZuStepper={isEditable}
        addQuantity={setQuantity}
        subtractQuantity={setQuantity}
        onBlurInput={setQuantity}
        ToastInfo={() => Toast.info(`数量须在${min}到${max}之间`)}
      />
      <Report>{`已选 ${quantity} 件`}</Report>
    </Padded>
  );
};

/**
 * Both callbacks share one report, so the latest replaces the one before. `start` stays the same
 * whatever is reported.
 */
const Count = ({ start = 3, unit = 1, max = 999, isDisabled = false }) => {
  const [report, setReport] = useState('');
  return (
    <Padded>
      <ZuCount
        initNum={start}
        maxNum={max}
        countUnit={unit}
        isDisabled={isDisabled}
        outInputTextChange={(count, reason) => setReport(`${reason} ${count}`)}
        onDisableHint={(isUpper) => setReport(isUpper ? `最多可购${max}件` : '不能再少了')}
      />
      <Report>{report}</Report>
    </Padded>
  );
};

export const zuStepper: Section = {
  title: 'ZuStepper',
  states: {
    普通: <Stepper />,
    下限: <Stepper start={0} />,
    上限: <Stepper start={999} />,
    不可编辑: <Stepper isEditable={false} />,
  },
};

export const zuCount: Section = {
  title: 'ZuCount',
  states: {
    普通: <Count />,
    按5件一组: <Count start={10} unit={5} />,
    '库存上限 3': <Count max={3} />,
    缺货: <Count start={0} max={0} isDisabled />,
    五位数: <Count start={88888} max={99999} />,
  },
};
