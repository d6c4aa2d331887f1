import type { ReactNode } from 'react';

type Props = { title: string; onRefuse?: (() => void) | undefined; refusal?: string; children?: ReactNode };

/** A panel of the phone's own that waits for a person. */
export const Sheet = ({ title, onRefuse, refusal = '取消', children }: Props) => (
  <div className="question" role="dialog" aria-label={title}>
    <div className="sheet">
      <header>
        <b>{title}</b>
        {onRefuse && (
          <button type="button" className="refuse" onClick={onRefuse}>
            {refusal}
          </button>
        )}
      </header>
      {children}
    </div>
  </div>
);

type ChoicesProps<Value> = {
  choices: { label: string; note?: string; value: Value }[];
  onChoose: (value: Value) => void;
};

export const Choices = <Value,>({ choices, onChoose }: ChoicesProps<Value>) => (
  <ul>
    {choices.map(({ label, note, value }) => (
      <li key={label}>
        <button type="button" className="choice" onClick={() => onChoose(value)}>
          {label}
          {note && <small>{note}</small>}
        </button>
      </li>
    ))}
  </ul>
);
