import { Keyboard } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { toYuan } from '#/core/format/money';
import { ChosenCount } from '#/features/inquiries/ChosenCount';
import { ChosenSheet } from '#/features/inquiries/ChosenSheet';
import type { QuotePriceItem } from '#/features/inquiries/quoteRecords';
import { mediumFontFamily } from '#/theme/fonts';
import { TextColor } from '#/theme/palette';
import { useKeyboard } from '#/ui/keyboards/useKeyboard';
import { ZuPrice } from '#/ui/text/ZuPrice';
import { type ChangeQuantity, ChosenQuotes } from './ChosenQuotes';
import type { SelectSummary } from './quoteChoice';

type Props = {
  visible: boolean;
  selectedList: QuotePriceItem[];
  selectSummary: SelectSummary;
  onChangeQuoteNum: ChangeQuantity;
  onHideSelectList: () => void;
  onOrder: () => void;
};

/** The chosen quotes with their quantities and what they cost, on the way to the order. */
export const QuoteSelectList = ({
  visible,
  selectedList,
  selectSummary: { seletedCount, totalCount, selectedAmount },
  onChangeQuoteNum,
  onHideSelectList,
  onOrder,
}: Props) => {
  const { isUp: isKeyboardUp } = useKeyboard();
  return (
    <ChosenSheet
      visible={visible}
      closeModal={onHideSelectList}
      requestClose={isKeyboardUp ? Keyboard.dismiss : onHideSelectList}
      backdropOpacity={0.2}
      title={<ChosenCount chosen={seletedCount} total={totalCount} color={TextColor.COLOR_E51E1E} />}
      maxHeight={getRealSize(1100)}
      total={
        <ZuPrice
          price={toYuan(selectedAmount)}
          leftSize={48}
          rightSize={32}
          fontFamily={mediumFontFamily}
          color={TextColor.COLOR_F95C28}
        />
      }
      button={isKeyboardUp ? null : { text: '下单', onPress: onOrder }}
    >
      <ChosenQuotes quotes={selectedList} onChangeQuoteNum={onChangeQuoteNum} />
    </ChosenSheet>
  );
};
