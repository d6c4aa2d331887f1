import { dataOf } from '#/core/http/answerOf';
import type { HttpFailure } from '#/core/http/HttpRequest';
import { openHostPage } from '#/core/navigation/hostPages';
import type { useArrival } from '#/core/page/useArrival';
import { carTitle, getCarModel } from '#/features/identification/epcService';
import type { PriceInquiryId } from '#/services/ids';

/** Opens the host's parts circle page, where more parts are picked for an inquiry. It fails when the car isn't found. */
export const navigateToInquiryCirclePage = async (
  inquiryId: PriceInquiryId,
  vinCode: string,
  fromScreen: string,
  arrive: ReturnType<typeof useArrival>,
) => {
  const [car] = dataOf(await getCarModel(vinCode));
  if (!car) throw { message: 'No car model' } satisfies HttpFailure;
  await openHostPage(
    'jyinquiry/circle',
    { inquiryId, vinCode, name: carTitle(car), fromType: 0, fromScreen, vinCarModel: car.sent },
    arrive,
  );
};
