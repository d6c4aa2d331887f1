import { sendOnce } from '#/core/async/sendOnce';
import { dataOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import {
  createAddress,
  getAddressList,
  type MapAddress,
  type TypedAddress,
  updateAddress,
} from '#/services/addressService';
import type { PostalAddress } from '#/services/PostalAddress';
import { isSameLocation, positionOf } from './position';

type Save = {
  /** The address that is replaced; absent for a new one. */
  id?: string | undefined;
  address: TypedAddress | MapAddress;
};
type Answer = Awaited<ReturnType<typeof updateAddress>>;

const telling = [
  'provinceGeoId',
  'cityGeoId',
  'countyGeoId',
  'villageGeoId',
  'receiverName',
  'cellphone',
  'contactTel',
  'address',
  'houseNumber',
] as const;

const isSame = (known: PostalAddress, address: Partial<PostalAddress>) =>
  telling.every((field) => address[field] === undefined || address[field] === (known[field] ?? '')) &&
  (address.latitude === undefined || isSameLocation(positionOf(known), positionOf(address)));

/**
 * Saves an address. After a lost answer a new one would be there twice, and a changed one may have another id by now:
 * what was corrected since is saved over what the platform has. `check` fails for an answer that leaves this open.
 */
export const createSaver = (check = (answer: Answer) => answer) =>
  sendOnce<Save, Answer>({
    send: async ({ id, address }, earlier) => {
      const presentId = earlier?.answer.data?.addressId ?? id;
      return check(await (presentId ? updateAddress(presentId, address) : createAddress(address)));
    },
    findDone: async ({ address }) => {
      const known = dataOf(await getAddressList()).findLast((one) => isSame(one, address));
      return known && { errorCode: ErrorCode.SUCCESS, data: { addressId: known.id } };
    },
  });
