import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { COMMON } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import type { PriceInquiryId } from '#/services/ids';
import { ButtonColor, TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { useKeyboard } from '#/ui/keyboards/useKeyboard';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';
import { EpcPartsNumberMultiInput } from './EpcPartsNumberMultiInput';
import { RecentSearches } from './RecentSearches';
import { type PartsSearchRecords, recordsOfBrand } from './searchRecords';
import { type SearchBrand, usePartNumberSearch } from './usePartNumberSearch';

type Props = {
  brand: SearchBrand;
  partsSearchRecords: PartsSearchRecords;
  /** The inquiry that the parts are added to. */
  inquiryId?: PriceInquiryId | undefined;
  /** Offers another brand; without it the brand is fixed. */
  onPressBrand?: () => void;
  /** Told when the parts have gone on to be confirmed. */
  onHandOver?: () => void;
};

/** Part numbers of one brand: typed, pasted or taken from an earlier search. */
export const PartNumberForm = ({ brand, partsSearchRecords, inquiryId, onPressBrand, onHandOver }: Props) => {
  const [oeCodeList, setOeCodeList] = useState<string[]>([]);
  const { onSearch, onPressRecord } = usePartNumberSearch({ inquiryId, ...(onHandOver && { onHandOver }) });
  const page = useRef<View>(null);
  const keyboard = useKeyboard(page);

  return (
    <View ref={page} collapsable={false} style={styles.page}>
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, onPressBrand ? null : styles.underTitle]}
      >
        <View style={styles.card}>
          <View style={styles.brand}>
            <Image source={{ uri: brand.brandLogoUrl }} style={styles.logo} />
            <Text style={styles.brandName} numberOfLines={1}>
              {brand.brandName}
            </Text>
            {onPressBrand ? (
              <Touchable style={styles.change} onPress={onPressBrand}>
                <Text style={styles.changeText}>更换品牌</Text>
                <IconFont name="arrow-right" size={getRealSize(24)} color={TextColor.REMARK_TEXT_LIGHT} />
              </Touchable>
            ) : null}
          </View>
          <EpcPartsNumberMultiInput onChange={setOeCodeList} />
        </View>
        <RecentSearches records={recordsOfBrand(partsSearchRecords, brand.brandId)} onPress={onPressRecord} />
      </ScrollView>
      <View style={[styles.confirm, keyboard.isUp ? [styles.floating, { bottom: keyboard.overlap }] : null]}>
        <ZuButton
          text={COMMON.confirm}
          // Where the brand is fixed an empty field is answered with what is missing.
          disabled={onPressBrand !== undefined && oeCodeList.length === 0}
          style={onPressBrand ? undefined : styles.plainButton}
          onPress={() => onSearch(brand, oeCodeList)}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: getRealSize(24), paddingBottom: getRealSize(24) },
  // The other form lies over the picture behind its tabs.
  underTitle: { paddingTop: getRealSize(20) },
  card: { borderRadius: getRealSize(16), backgroundColor: ViewColor.ZU_WHITE },
  brand: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(16),
    height: getRealSize(112),
    marginHorizontal: getRealSize(28),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ViewColor.BRAND_GRAY_BORDER,
  },
  logo: { width: getRealSize(60), height: getRealSize(60) },
  brandName: { flex: 1, fontSize: getRealSize(32), fontWeight: '500', color: TextColor.MAIN_TEXT },
  change: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(6), height: getRealSize(88) },
  changeText: { fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_DARK },
  confirm: { alignItems: 'center', paddingVertical: getRealSize(20), backgroundColor: ViewColor.DEFAULT_BACKGROUND },
  floating: { position: 'absolute', left: 0, right: 0 },
  plainButton: { backgroundColor: ButtonColor.SHADE[0] },
});
