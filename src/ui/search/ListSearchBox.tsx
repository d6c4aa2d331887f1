import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { InquiryColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { Search, type SearchHandle } from './Search';
import { isTooShort } from './searchText';

export type ListSearchBoxHandle = { clearSearch: () => void };

type Props = {
  ref?: Ref<ListSearchBoxHandle>;
  /** What the list last searched with; the hints follow from it. */
  keywords?: string;
  placeholder?: string;
  maxLength?: number;
  /** Raising it takes the focus away. */
  searchClickCount?: number;
  /** The text begins with a Chinese character. */
  isChina?: boolean;
  onSearch: (text: string) => void;
  onClearSearch: () => void;
  textStyle?: StyleProp<TextStyle>;
};

/** The search field over a list, with hints on how much to type. */
export const ListSearchBox = ({
  ref,
  keywords = '',
  placeholder = '',
  maxLength,
  searchClickCount,
  isChina = false,
  onSearch,
  onClearSearch,
  textStyle,
}: Props) => {
  const search = useRef<SearchHandle>(null);
  useImperativeHandle(ref, () => ({ clearSearch: () => search.current?.clear() }));

  const hints = [
    isTooShort(keywords) ? `最少${isChina ? 2 : 4}位` : '',
    maxLength && keywords.length >= maxLength ? `最多${maxLength}位` : '',
  ].filter(Boolean);

  return (
    <View style={styles.box}>
      <Search
        ref={search}
        onSearch={onSearch}
        clearSearch={onClearSearch}
        blurCount={searchClickCount}
        placeholder={placeholder}
        returnKeyType="search"
        maxLength={maxLength}
      />
      {hints.map((hint) => (
        <Text key={hint} style={[styles.hint, textStyle]}>
          {hint}
        </Text>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { backgroundColor: ViewColor.ZU_WHITE },
  hint: {
    marginLeft: getRealSize(58),
    marginBottom: getRealSize(12),
    fontSize: getRealSize(24),
    color: InquiryColor.PRICE_TEXT,
  },
});
