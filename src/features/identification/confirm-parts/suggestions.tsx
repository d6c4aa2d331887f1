import { createContext, type ReactNode, type RefObject, useContext, useState } from 'react';
import type { View } from 'react-native';
import type { StandardName } from '#/features/identification/standardNameService';

/** The names that are suggested for a field. */
export type Suggestions = {
  /** The field with its frame, right under which they stand. */
  field: RefObject<View | null>;
  standardNames: StandardName[];
  /** Stands out in the names. */
  keyword: string;
  onPick: (name: StandardName) => void;
};

const Shown = createContext<Suggestions | undefined>(undefined);
const Show = createContext<(suggestions?: Suggestions) => void>(() => undefined);

/** Between the name fields of one page and the one list that it has for their suggestions. */
export const SuggestionsOfPage = ({ children }: { children: ReactNode }) => {
  const [shown, show] = useState<Suggestions>();
  return (
    <Show value={show}>
      <Shown value={shown}>{children}</Shown>
    </Show>
  );
};

export const useSuggestions = () => useContext(Shown);
export const useSuggest = () => useContext(Show);
