import { StyleSheet } from 'react-native';
import { useSubmit } from '#/core/async/useSubmit';
import { getRealSize } from '#/core/device/size';
import { toYuan } from '#/core/format/money';
import { or, paramsOf, type Read, text } from '#/core/format/readers';
import { Toast } from '#/core/host/Toast';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { RouteNames } from '#/core/navigation/routeNames';
import { useBackKey } from '#/core/page/useBackKey';
import { CarHeader } from '#/features/inquiries/CarHeader';
import { ChosenBar } from '#/features/inquiries/ChosenBar';
import { InquiryActions } from '#/features/inquiries/InquiryActions';
import { PartColumns } from '#/features/inquiries/part-columns/PartColumns';
import { handOverQuotes } from '#/features/inquiries/quoteHandOver';
import { RefreshButton } from '#/features/inquiries/RefreshButton';
import { toEPCPage } from '#/features/inquiries/toEPCPage';
import type { PurchaseInquiryId } from '#/services/ids';
import { ACCENT, TextColor } from '#/theme/palette';
import { InquiryImage } from '#/theme/pictures';
import { useVisible } from '#/ui/dialogs/useVisible';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { Placeholder } from '#/ui/states/Placeholder';
import { Text } from '#/ui/text/Text';
import { ZuPrice } from '#/ui/text/ZuPrice';
import { ChoiceChanges } from './ChoiceChanges';
import { getItemHeight } from './cardHeight';
import { OrderLabel } from './OrderLabel';
import { QuoteCard } from './QuoteCard';
import { QuoteSelectList } from './QuoteSelectList';
import { summarize, toHandOver } from './quoteChoice';
import { goInquiryDetail, toOrderedParts, toPurchaseInquiries } from './quotePages';
import { StateTag } from './StateTag';
import { useQuotes } from './useQuotes';
import { useReInquiry } from './useReInquiry';

const readParams = paramsOf({
  intentionInquiryId: or(text<PurchaseInquiryId>, ''),
  /** The page that this one was opened from; without it, the way back leads to the purchase inquiries. */
  fromType: or(text, ''),
});

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    QuotesDetail: Read<typeof readParams>;
  }
}

const openers = ['hasInquiryQuery', 'PurchaseView'];

/** The suppliers' quotes for the parts of an inquiry, from which the user chooses what to order. */
export const QuotesDetailScreen = ({ navigation }: ScreenProps) => {
  const { intentionInquiryId, fromType } = readParams(navigation.state.params);
  const quotes = useQuotes(intentionInquiryId);
  const { detail, needList, quoteList, selectedQuotes, changes, isExpired, load, onSelectPrice } = quotes;
  const selectSummary = summarize(selectedQuotes, quoteList.length);
  const { seletedCount, totalCount, selectedAmount } = selectSummary;
  const [isSheetShown, sheet] = useVisible();
  if (isSheetShown && seletedCount === 0) sheet.hide();

  const goBack = () => (openers.includes(fromType) ? navigation.pop() : toPurchaseInquiries());
  useBackKey(() => {
    goBack();
    return true;
  });

  const toCatalogue = (oeCode: string) => toEPCPage(detail, oeCode);
  const onReInquiry = useReInquiry(detail, navigation);
  const { submit: order } = useSubmit(
    async () => {
      await handOverQuotes(toHandOver(detail, selectedQuotes));
      navigation.navigate(RouteNames.ConfirmOrder, {});
    },
    { overlay: false, staysOpen: true },
  );
  const onOrderConfirm = () => {
    sheet.hide();
    if (seletedCount > 0) order();
    else Toast.info('请选中报价后再下单哦~');
  };

  return (
    <SafeAreaContainer>
      <ZuNavigation
        navigation={navigation}
        navigationTitle="采购询价"
        navigationGoBack={goBack}
        rightNavigationSection={detail.parts.length ? <RefreshButton text="刷新报价" onPress={load} /> : null}
      />
      <Placeholder isLoading={quotes.isLoading} isError={quotes.isError} onRefresh={load}>
        <CarHeader
          {...detail}
          inquiryNumber={detail.intentionInquiryId}
          tag={<StateTag state={detail.intentionInquiryStatusId} />}
        />
        {changes.length ? <ChoiceChanges changes={changes} onClose={quotes.forgetChanges} /> : null}
        <PartColumns
          look="quotes"
          needList={needList}
          rows={quoteList}
          heightOf={getItemHeight}
          renderCard={(row) => (
            <QuoteCard
              row={row}
              chosenId={selectedQuotes.find(({ skuId }) => skuId === row.skuId)?.quotationProductId}
              isDisable={isExpired}
              onSelectPrice={onSelectPrice}
              toEPCPage={toCatalogue}
            />
          )}
        />
        {selectedAmount > 0 ? (
          <ChosenBar chosen={seletedCount} total={totalCount} onPress={sheet.show}>
            <Text style={styles.total}>
              合计：
              <ZuPrice price={toYuan(selectedAmount)} color={ACCENT} />
            </Text>
          </ChosenBar>
        ) : null}
        <InquiryActions
          actions={[
            !isExpired && {
              text: '追加询价配件',
              picture: InquiryImage.addParts,
              onPress: () => goInquiryDetail(detail),
            },
            {
              text: '已下单',
              picture: InquiryImage.quoteBought,
              badge: detail.skuOrderedNum || undefined,
              onPress: () => toOrderedParts(detail),
            },
          ]}
          main={
            isExpired
              ? { text: '重新询价', width: getRealSize(518), onPress: onReInquiry }
              : {
                  contentSection: <OrderLabel {...detail} isMuted={seletedCount === 0} />,
                  disabled: seletedCount === 0,
                  isCanPress: true,
                  onPress: onOrderConfirm,
                }
          }
        />
      </Placeholder>
      <QuoteSelectList
        visible={isSheetShown}
        selectedList={selectedQuotes}
        selectSummary={selectSummary}
        onChangeQuoteNum={quotes.onChangeQuoteNum}
        onHideSelectList={sheet.hide}
        onOrder={onOrderConfirm}
      />
    </SafeAreaContainer>
  );
};

const styles = StyleSheet.create({ total: { fontSize: getRealSize(28), color: TextColor.MAIN_TEXT } });
