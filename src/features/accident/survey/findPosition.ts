import { Location } from '#/core/host/Location';
import { Logger } from '#/core/host/Logger';
import { Toast } from '#/core/host/Toast';

/** Where the surveyor is, as far as the phone says; nothing when it says nothing. */
export const askPosition = () =>
  Location.requestLocation().catch((failure) => {
    Logger.log('获取定位失败', failure);
    return null;
  });

/** A position with both its coordinates. */
export const findPosition = async () => {
  const position = await askPosition();
  return position?.latitude && position.longitude ? position : undefined;
};

/** Why nothing was asked for. */
export const nowhere = new Error('No position');

/** For what can't be asked for without a position. */
export const needPosition = async () => {
  const position = await findPosition();
  if (!position) throw nowhere;
  return position;
};

export const sayNowhere = () => Toast.info('定位失败，请稍后重试');
