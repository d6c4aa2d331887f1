import { sendOnce } from '#/core/async/sendOnce';
import { dataOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { isToldByHost, nobodyKnows, wasRefused } from '#/core/http/refusals';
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

/** A list that is refused says nothing of an address, and must not keep the user from saving one: twice does no harm. */
const findAddresses = async () => {
  try {
    return dataOf(await getAddressList(), []);
  } catch (failure) {
    throw wasRefused(failure) && !isToldByHost(failure) ? nobodyKnows : failure;
  }
};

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
      const known = (await findAddresses()).findLast((one) => isSame(one, address));
      return known && { errorCode: ErrorCode.SUCCESS, data: { addressId: known.id } };
    },
  });
