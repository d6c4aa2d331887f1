import { filterSpace } from '#/core/format/texts';
import { openHostPage } from '#/core/navigation/hostPages';
import { Navigation } from '#/core/navigation/Navigation';
import { RouteNames } from '#/core/navigation/routeNames';
import type { InquiryPriceDetail } from './priceRecords';

/** A part in the catalogue: of the car, or of the brand when the car isn't known. */
export const toEPCPage = ({ vin, carBrandId }: Pick<InquiryPriceDetail, 'vin' | 'carBrandId'>, oeCode: string) => {
  const partNumber = filterSpace(oeCode);
  if (vin) {
    openHostPage('jyinquiry/epcDetail', { vin: filterSpace(vin), partsNum: partNumber, fromTag: 3 });
  } else {
    Navigation.navigate(RouteNames.PartNumSearchResult, { brandId: carBrandId, oeCode: partNumber });
  }
};
