import { useSubmit } from '#/core/async/useSubmit';
import { CONFIRM_PARTS, PARTS_NUM_LIMIT } from '#/core/constants/texts';
import { flag, or, paramsOf, type Read, text, time } from '#/core/format/readers';
import { filterSpace } from '#/core/format/texts';
import { Toast } from '#/core/host/Toast';
import { isToldByHost } from '#/core/http/refusals';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { useArrival } from '#/core/page/useArrival';
import { useBackKey } from '#/core/page/useBackKey';
import { CarHeader } from '#/features/inquiries/CarHeader';
import { ChosenBar } from '#/features/inquiries/ChosenBar';
import { InquiryActions } from '#/features/inquiries/InquiryActions';
import { PartColumns } from '#/features/inquiries/part-columns/PartColumns';
import { RefreshButton } from '#/features/inquiries/RefreshButton';
import { toEPCPage } from '#/features/inquiries/toEPCPage';
import type { PriceInquiryId } from '#/services/ids';
import { InquiryImage } from '#/theme/pictures';
import { useVisible } from '#/ui/dialogs/useVisible';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { Placeholder } from '#/ui/states/Placeholder';
import { getItemHeight } from './cardHeight';
import { toAddPartNumbers, tohasInquiryPage, toPriceHistory } from './inquiryPages';
import { navigateToInquiryCirclePage } from './navigateToInquiryCirclePage';
import { PhoneAlert } from './PhoneAlert';
import { PriceCard } from './PriceCard';
import { summarize } from './priceChoice';
import { ReferenceTotal, unpricedNote } from './ReferenceTotal';
import { SelectedList } from './SelectedList';
import { useInquiryPrices } from './useInquiryPrices';
import { usePurchaseInquiry } from './usePurchaseInquiry';

const readParams = paramsOf({
  inquiryId: or(text<PriceInquiryId>, ''),
  isFromPriceList: flag,
  isFromPurchaseQuote: flag,
  /** When its prices were determined, as the page that opened this one knows it. */
  updateTime: time,
});

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    InquiryDetail: Read<typeof readParams>;
  }
}

const MOST_PARTS = 99;

/** The reference prices of an inquiry, from which the user chooses what to ask suppliers for. */
export const InquiryDetailScreen = ({ navigation }: ScreenProps) => {
  const { inquiryId, isFromPriceList, isFromPurchaseQuote, updateTime } = readParams(navigation.state.params);
  const prices = useInquiryPrices(inquiryId);
  const { detail, needList, rows, isLoading, isError, load, startAnew, priceAgain } = prices;
  const { onItemSelected, onEmptyItemSelected } = prices;
  const purchase = usePurchaseInquiry(inquiryId, prices);
  const [isSheetShown, sheet] = useVisible();
  const [isPhoneAlertShown, phoneAlert] = useVisible();

  const { vin, intentionInquiryId, parts } = detail;
  const selectedInfo = summarize(rows);
  const inquiredNumber = rows.filter(({ data }) => data.some(({ hasInquiry }) => hasInquiry)).length;

  const goBack = () => {
    const hasChanged = updateTime && detail.updateTime && updateTime !== detail.updateTime;
    if (isFromPurchaseQuote) navigation.goBack();
    else toPriceHistory({ isUpToDate: Boolean(isFromPriceList && !hasChanged) });
  };
  useBackKey(() => {
    goBack();
    return true;
  });

  const arrive = useArrival();
  const { submit: openPartsCircle } = useSubmit(navigateToInquiryCirclePage, {
    staysOpen: true,
    onFailure: (failure) => {
      if (!isToldByHost(failure)) Toast.info('系统繁忙');
    },
  });
  const toCatalogue = (oeCode: string) => toEPCPage(detail, oeCode);
  const toAddParts = () => {
    if (parts.length >= MOST_PARTS) Toast.info(PARTS_NUM_LIMIT, 2);
    else if (vin) openPartsCircle(inquiryId, filterSpace(vin), 'InquiryDetail', arrive);
    else toAddPartNumbers(inquiryId, detail);
  };

  return (
    <SafeAreaContainer>
      <ZuNavigation
        navigation={navigation}
        navigationTitle="配件参考价"
        navigationGoBack={goBack}
        rightNavigationSection={<RefreshButton text="刷新查价" onPress={startAnew} />}
      />
      <Placeholder isLoading={isLoading} isError={isError} onRefresh={load}>
        <CarHeader {...detail} />
        <PartColumns
          look="prices"
          needList={needList}
          rows={rows}
          heightOf={getItemHeight}
          renderCard={(row) => (
            <PriceCard
              row={row}
              canCheck={Boolean(vin)}
              onItemSelected={onItemSelected}
              onEmptyItemSelected={onEmptyItemSelected}
              toEPCPage={toCatalogue}
            />
          )}
        />
        {selectedInfo.selectedSectionNumber > 0 ? (
          <ChosenBar
            chosen={selectedInfo.selectedSectionNumber}
            total={selectedInfo.totalNumber}
            tip={unpricedNote(selectedInfo) ?? '点击“采购询价”，专人服务，获取详细价格'}
            onPress={sheet.show}
          >
            <ReferenceTotal selectedInfo={selectedInfo} size={30} />
          </ChosenBar>
        ) : null}
        <InquiryActions
          actions={[
            { text: '新增配件', picture: InquiryImage.addParts, onPress: toAddParts },
            Boolean(vin) && {
              text: '已询价',
              picture: InquiryImage.hasInquiry,
              badge: intentionInquiryId ? inquiredNumber : undefined,
              onPress: () => tohasInquiryPage(intentionInquiryId, 'hasInquiryQuery'),
            },
            parts.length > 0 && {
              text: '重新查价',
              picture: intentionInquiryId ? InquiryImage.unRefreshPrice : InquiryImage.refreshPrice,
              disabled: Boolean(intentionInquiryId),
              onPress: priceAgain,
            },
          ]}
          main={
            vin
              ? {
                  text: CONFIRM_PARTS.purchaseInquiry,
                  disabled: selectedInfo.selectedSectionNumber === 0,
                  onPress: purchase.clickPurchaseInquiry,
                }
              : { text: CONFIRM_PARTS.purchase, disabled: false, onPress: phoneAlert.show }
          }
        />
      </Placeholder>
      <PhoneAlert visible={isPhoneAlertShown} onClose={phoneAlert.hide} />
      <ZuConfirm
        visible={purchase.question.isOpen}
        hideModal={purchase.closeQuestion}
        title={CONFIRM_PARTS.purchaseInquiry}
        content={purchase.question.text}
        buttons={[{ text: '取消' }, { text: '确定', onPress: purchase.confirmQuestion }]}
      />
      <SelectedList
        data={rows}
        selectedInfo={selectedInfo}
        visible={isSheetShown}
        closeModal={sheet.hide}
        toPurchaseInquiry={() => {
          sheet.hide();
          purchase.clickPurchaseInquiry();
        }}
      />
    </SafeAreaContainer>
  );
};
