import type { TabGroup } from '../host/routes';

const symbols: Record<string, string> = {
  search: 'M10.5 17a6.5 6.5 0 1 0 0-13 6.5 6.5 0 0 0 0 13ZM20 20l-4.8-4.8',
  history: 'M6 4h12a1 1 0 0 1 1 1v15l-3.5-2-3.5 2-3.5-2L5 20V5a1 1 0 0 1 1-1ZM9 9h6M9 13h4',
  cart: 'M3 4h2.2l2.3 11h9.8L19.500 8H6.200M9 19.500h.01M16 19.500h.01',
  car: 'M4 16v-3.500l2-5.500h12l2 5.500V16M4 16h16M4 16v2.500M20 16v2.500M6 12h12M7.500 14h.01M16.500 14h.01',
  person: 'M12 12a4 4 0 1 0 0-8 4 4 0 0 0 0 8ZM4.500 20a7.500 7.500 0 0 1 15 0',
  home: 'M4 11l8-7 8 7v8.500h-5.500V14h-5v5.500H4Z',
};

type Props = { group: TabGroup; tab: number; onSelect: (tab: number) => void };

export const TabBar = ({ group, tab, onSelect }: Props) => (
  <div className="tabs" role="tablist">
    {group.tabs.map(({ label, routeName, symbol }, index) => (
      <button key={routeName} type="button" role="tab" aria-selected={index === tab} onClick={() => onSelect(index)}>
        <svg viewBox="0 0 24 24" aria-hidden="true">
          <path d={symbols[symbol]} />
        </svg>
        {label}
      </button>
    ))}
  </div>
);
