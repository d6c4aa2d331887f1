import { useEffect, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { formatColorValue } from '#/core/format/colors';
import { sliceText } from '#/core/format/texts';
import { ACCENT } from '#/theme/palette';
import { CommonImage, QuoteImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { getBrandImageFromId } from '#/ui/pictures/brandLogo';
import { Text } from '#/ui/text/Text';
import { type FilterGroup, type FilterOption, isAllOption } from './filterGroups';
import { GAP, OPTION_WIDTH, optionStyles } from './optionLayout';

type Props = {
  data: FilterGroup;
  /** An option was tapped; the caller answers with new `data`. */
  onSelect: (option: FilterOption, type: string) => void;
};

const SHOWN_AT_FIRST = 15;
const DRAWN_IN_A_FRAME = 6;

/** How many options to draw: some more in each frame, so that many of them never hold up a drawer that slides in. */
const useDrawnCount = (count: number) => {
  const [drawn, setDrawn] = useState(DRAWN_IN_A_FRAME);
  useEffect(() => {
    if (drawn >= count) return;
    const frame = requestAnimationFrame(() => setDrawn(drawn + DRAWN_IN_A_FRAME));
    return () => cancelAnimationFrame(frame);
  }, [drawn, count]);
  return Math.min(drawn, count);
};

type OptionProps = Props & { option: FilterOption; isBrand: boolean };

const Option = ({ option, isBrand, data, onSelect }: OptionProps) => {
  const text = [optionStyles.text, option.selected ? styles.chosenText : null];
  return (
    <Touchable
      isPreventDouble={false}
      aria-selected={Boolean(option.selected)}
      onPress={() => onSelect(option, data.type)}
      style={[optionStyles.pill, styles.option, isBrand ? styles.brand : null, option.selected ? styles.chosen : null]}
    >
      {isBrand && !isAllOption(option) ? (
        <>
          <Image
            source={option.id ? { uri: getBrandImageFromId(option.id) } : QuoteImage.defaultCarLogo}
            defaultSource={QuoteImage.defaultCarLogo}
            resizeMode="cover"
            style={styles.logo}
          />
          <Text style={[text, styles.brandName]}>{sliceText(option.text, 7)}</Text>
        </>
      ) : (
        <Text style={text}>{sliceText(option.text)}</Text>
      )}
    </Touchable>
  );
};

const FilterOptions = ({ isBrand, style, ...props }: Props & { isBrand: boolean; style: StyleProp<ViewStyle> }) => {
  const { type } = props.data;
  const options = props.data.options ?? [];
  const [isExpanded, setExpanded] = useState(false);
  const isLong = options.length > SHOWN_AT_FIRST;
  const drawn = useDrawnCount(isLong && !isExpanded ? SHOWN_AT_FIRST : options.length);
  if (options.length === 0) return null;
  return (
    <View style={style}>
      <Touchable
        isPreventDouble={false}
        aria-expanded={isLong ? isExpanded : undefined}
        onPress={() => setExpanded(!isExpanded)}
        style={optionStyles.titleRow}
      >
        <Text style={optionStyles.title}>{type}</Text>
        {isLong ? (
          <Image source={isExpanded ? CommonImage.arrowTop : CommonImage.arrowBottom} style={styles.arrow} />
        ) : null}
      </Touchable>
      <View style={styles.options}>
        {options.slice(0, drawn).map((option) => (
          <Option key={option.id || option.text} {...props} option={option} isBrand={isBrand} />
        ))}
      </View>
    </View>
  );
};

export const FilterNomalItem = (props: Props) => <FilterOptions {...props} isBrand={false} style={styles.group} />;

/** Car brands, each with its logo. */
export const FilterBrandItem = (props: Props) => <FilterOptions {...props} isBrand style={styles.brandGroup} />;

const styles = StyleSheet.create({
  group: { marginTop: getRealSize(30) },
  brandGroup: { marginTop: getRealSize(10) },
  arrow: { width: getRealSize(20), height: getRealSize(13) },
  options: { flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, rowGap: getRealSize(20), paddingHorizontal: GAP },
  option: { width: OPTION_WIDTH, borderWidth: getRealSize(2), borderColor: 'transparent' },
  brand: { minHeight: getRealSize(80) },
  chosen: { borderColor: ACCENT, backgroundColor: formatColorValue(ACCENT, '0F') },
  chosenText: { color: ACCENT },
  logo: { width: getRealSize(52), height: getRealSize(52) },
  brandName: { maxWidth: getRealSize(99) },
});
