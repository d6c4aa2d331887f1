import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';
import type { StandardName } from '#/features/identification/standardNameService';
import { RowInput, type RowInputProps } from './RowInput';
import { useSuggest } from './suggestions';

type Props = Omit<RowInputProps, 'onBlur'> & {
  onBlur: () => void;
  /** The suggestions for the typed text. */
  standardNames: StandardName[];
  onPressDropdownItem: (name: StandardName) => void;
};

/** A name row's field while its name is typed. The page's `Dropdown` shows the suggestions. */
export const DropdownInput = ({ value, onBlur, standardNames, onPressDropdownItem, ...input }: Props) => {
  const field = useRef<View>(null);
  const [isFocused, setFocused] = useState(false);
  const suggest = useSuggest();

  const show = useEffectEvent(() =>
    suggest({ field, standardNames, keyword: value, onPick: (name) => onPressDropdownItem(name) }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: new suggestions are shown as they come
  useEffect(() => {
    if (isFocused) show();
  }, [isFocused, standardNames]);

  // Also when the row goes while its name is typed.
  useEffect(() => {
    if (isFocused) return () => suggest();
  }, [isFocused, suggest]);

  return (
    <RowInput
      {...input}
      ref={field}
      value={value}
      onFocus={() => setFocused(true)}
      onBlur={() => {
        setFocused(false);
        onBlur();
      }}
    />
  );
};
