import { useState } from 'react';
import type { DateQuestion } from '../../host/deviceModules';
import { Sheet } from './Sheet';

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** A day as the browser's date field writes it, in local time. */
const toDay = (milliseconds: string) => {
  const date = new Date(Number(milliseconds));
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
};

type Props = { date: DateQuestion; onChoose: (milliseconds: string) => void };

export const DateWheel = ({ date: { max, min, value, title }, onChoose }: Props) => {
  const [day, setDay] = useState(toDay(value));
  // The browser's own field takes any day that is typed.
  const isInBounds = day >= toDay(min) && day <= toDay(max);
  return (
    <Sheet title={title || '选择日期'} onRefuse={() => onChoose('close')}>
      <footer>
        <input
          type="date"
          aria-label="日期"
          min={toDay(min)}
          max={toDay(max)}
          value={day}
          onChange={({ target }) => setDay(target.value)}
        />
        <button
          type="button"
          className="main"
          disabled={!isInBounds}
          onClick={() => onChoose(String(new Date(`${day}T00:00`).getTime()))}
        >
          确定
        </button>
      </footer>
    </Sheet>
  );
};
