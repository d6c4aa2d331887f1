/*
 * Lists the chosen quotes as rows of one fixed height, each with a stepper for its quantity. No
 * quantity is kept here: the stepper's number goes up to the owner together with its quote, and
 * the row shows what comes back in the quotes. The row that last had the focus is remembered, so
 * that the list can scroll to it when its own size changes.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { QuotePriceItem } from '#/features/inquiries/quoteRecords';
import { mediumFontFamily } from '#/theme/fonts';
import { TextColor, ViewColor } from '#/theme/palette';
import { ZuStepper } from '#/ui/fields/ZuStepper';
import { List, type ListHandle } from '#/ui/page/List';
import { HighlightText } from '#/ui/text/HighlightText';
import { PositionBadge } from '#/ui/text/PositionBadge';
import { Text } from '#/ui/text/Text';
import { ZuPrice } from '#/ui/text/ZuPrice';
import { StockLine } from './StockLine';

/**
 * The quantity is the new total, not the step: minus at 3 passes 2.
 */
export type ChangeQuantity = (quote: QuotePriceItem, quantity: number) => void;

type RowProps = { quote: QuotePriceItem; position: number; onChangeQuoteNum: ChangeQuantity; onFocus: () => void };

const ChosenQuote = ({ quote, position, onChangeQuoteNum, onFocus }: RowProps) => {
  // Passes the number on as it is, so minus at 1 gives 0, whereas a typed 0 is raised to 1.
  const change = (quantity: number) => onChangeQuoteNum(quote, quantity);
  // An emptied field is on its way to another number: only the minus button gives a quote up.
  const type = (quantity: number) => change(Math.max(1, quantity));
  // The focus event of the stepper's text field bubbles up to this View, which is how the row
  // learns that it is being edited.
  return (
    <View style={styles.row} onFocus={onFocus}>
      <View style={styles.line}>
        <PositionBadge position={position} />
        <View style={styles.name}>
          <HighlightText
            content={quote.partsName}
            fontSize={getRealSize(32)}
            fontFamily={mediumFontFamily}
            color={TextColor.MAIN_TEXT}
            highlightColor={TextColor.COLOR_F95C28}
            numberOfLines={1}
          />
        </View>
        <ZuPrice price={quote.quotePrice} leftSize={32} rightSize={20} color={TextColor.COLOR_2A2B2C} />
      </View>
      <View style={[styles.line, styles.second]}>
        <View style={styles.origin}>
          <Text numberOfLines={1} style={styles.quality}>
            {quote.qualityName}
          </Text>
          <Text style={styles.bar}>{'  |  '}</Text>
          <StockLine quote={quote} fontSize={28} facilityWidth={220} />
        </View>
        <ZuStepper
          quantity={quote.quantity}
          minQuantity={0}
          maxQuantity={999}
          subtractQuantity={change}
          addQuantity={change}
          didchangeQuantity={type}
          onBlurInput={type}
        />
      </View>
    </View>
  );
};

type Props = { quotes: QuotePriceItem[]; onChangeQuoteNum: ChangeQuantity };

/** The chosen quotes with their quantities. */
export const ChosenQuotes = ({ quotes, onChangeQuoteNum }: Props) => {
  const list = useRef<ListHandle<QuotePriceItem>>(null);
  // A ref, since nothing drawn depends on it. It holds the quote's id and not its position, which
  // shifts when a quote above is given up.
  const edited = useRef('');
  // The keyboard takes room from the list: the row that is being typed into must not go with it.
  const keepEditedInView = () => {
    // Gives -1 when the quote is no longer among the chosen ones; the list then stays where it is.
    const position = quotes.findIndex(({ quotationProductId }) => quotationProductId === edited.current);
    if (position >= 0) list.current?.scrollToIndex({ index: position, viewPosition: 0.5, animated: false });
  };
  // Thanks to getItemLayout the list can jump to a row that was never drawn: the one at index 3
  // begins at three row heights.
  return (
    <List
      ref={list}
      bounces={false}
      data={quotes}
      keyExtractor={({ quotationProductId }) => quotationProductId}
      getItemLayout={(_quotes, index) => ({ index, length: ROW_HEIGHT, offset: index * ROW_HEIGHT })}
      renderItem={({ item, index }) => (
        <ChosenQuote
          quote={item}
          position={index + 1}
          onChangeQuoteNum={onChangeQuoteNum}
          onFocus={() => {
            edited.current = item.quotationProductId;
          }}
        />
      )}
      onLayout={keepEditedInView}
      style={styles.list}
    />
  );
};

/**
 * Used for both the drawn row and the computed offsets, which must agree, or scrolling would miss
 * the row. A row's border counts within this height.
 */
const ROW_HEIGHT = getRealSize(148);

/**
 * The list is as high as its rows while there is room and shrinks when there is not; that change
 * of size is what triggers onLayout.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  row: {
    height: ROW_HEIGHT,
    justifyContent: 'center',
    marginHorizontal: getRealSize(28),
    borderBottomWidth: getRealSize(1),
    borderColor: ViewColor.SPLIT_LINE,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  second: { marginTop: getRealSize(12) },
  name: { flex: 1, marginHorizontal: getRealSize(16) },
  origin: { flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: getRealSize(16) },
  // Of a long line the warehouse gives way: qualities that begin alike must be told apart before they are ordered.
  quality: { maxWidth: getRealSize(260), fontSize: getRealSize(28), color: TextColor.COLOR_646566 },
  bar: { fontSize: getRealSize(28), color: TextColor.COLOR_C8C9CC },
});
