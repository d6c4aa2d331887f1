import type { CarModelChoice } from '#/features/accident/survey/surveyRecords';
import type { VinCarModel } from '#/features/identification/epcService';

/** A car as a surveyor enters it: by its VIN, or by its brand alone. */
export type CarBrandValue = {
  hasVin: boolean;
  carInfo: CarModelChoice;
  /** The name of a brand as it is being typed: it counts once it is chosen from the list. */
  typedBrand?: string | undefined;
};

const wholeVin = /^[0-9A-HJ-NPR-Z]{9}[1-9A-HJ-NPR-TV-Y][0-9A-HJ-NPR-Z]{7}$/i;

/** Whether a car can be looked up by this VIN. */
export const isWholeVin = (vin: string) => wholeVin.test(vin);

export const carOf = (model: VinCarModel, vin: string): CarModelChoice => ({
  vin: model.vinCode || vin,
  epcModelName: model.saleModelName ?? '',
  epcModelCode: model.saleModelCode,
  saleModelCode: model.saleModelCode,
  saleModelName: model.saleModelName,
  carBrandCode: model.carBrandCode,
  carBrandName: model.carBrandName,
  carBrandLogo: model.brandLogo,
  locationId: model.locationId,
  locationName: model.locationName,
  seriesId: model.seriesId,
  seriesZh: model.seriesZh,
  seriesEn: model.seriesEn,
});

/** The car without what followed from its brand. */
export const vinAlone = ({ hasVin, carInfo: { vin } }: CarBrandValue): CarModelChoice => (hasVin ? { vin } : {});
