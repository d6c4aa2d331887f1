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
  telling.every((field) => address[field] === undefined || address[field] === (known[field] ?? ''));

/** Saves an address. After a lost answer a new one would be there twice, and a changed one may have another id by now. */
export const createSaver = () =>
  sendOnce<Save, Answer>(
    ({ id, address }) => (id ? updateAddress(id, address) : createAddress(address)),
    async ({ address }) => {
      const known = dataOf(await getAddressList()).findLast((one) => isSame(one, address));
      return known && { errorCode: ErrorCode.SUCCESS, data: { addressId: known.id } };
    },
  );
