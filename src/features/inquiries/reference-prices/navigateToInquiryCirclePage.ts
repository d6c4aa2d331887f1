import { ErrorCode } from '#/core/http/ErrorCode';
import { Navigation } from '#/core/navigation/Navigation';
import { carTitle, getCarModel } from '#/features/identification/epcService';
import type { PriceInquiryId } from '#/services/inquiryIds';

/** Opens the host's parts circle page, where more parts are picked for an inquiry. It fails when the car isn't found. */
export const navigateToInquiryCirclePage = async (
  inquiryId: PriceInquiryId,
  vinCode: string,
  fromScreen: string,
  /** Asked once the car is known: the user may have left by then. */
  isWanted = () => true,
) => {
  const { errorCode, data } = await getCarModel(vinCode);
  const vinCarModel = errorCode === ErrorCode.SUCCESS ? data?.[0] : undefined;
  if (!vinCarModel) throw new Error('No car model');
  if (!isWanted()) return;
  const params = { inquiryId, vinCode, name: carTitle(vinCarModel), fromType: 0, fromScreen, vinCarModel };
  Navigation.navigate('jyinquiry/circle', params, 'native');
};
