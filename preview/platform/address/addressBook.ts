/*
 * Keeps a user's addresses in memory and hands out ids from A2001 on. Every change builds a new
 * array, so the samples passed in stay as they were.
 */
import type { Sparse } from '#/core/http/ApiResponse';
import type { PostalAddress } from '#/services/PostalAddress';

export type SentAddress = Sparse<PostalAddress> & { id: string };

/** The user's receiver addresses. Orders keep the address that they were made with, so a changed one is a new one. */
export const createAddressBook = (samples: SentAddress[]) => {
  let addresses = samples;
  let lastId = 2000;
  const nextId = () => {
    lastId += 1;
    return `A${lastId}`;
  };
  const find = (id: unknown) => addresses.find((address) => address.id === id);
  return {
    all: () => addresses,
    find,
    add: (create: (id: string) => SentAddress) => {
      const address = create(nextId());
      addresses = [...addresses, address];
      return address;
    },
    // Keeps the position and the default mark but gives a new id. `before` must be the very object
    // now in the book, as `find` returns it; a copy would match nothing.
    replace: (before: SentAddress, create: (id: string) => SentAddress) => {
      const address = { ...create(nextId()), isDefaultAddress: before.isDefaultAddress };
      addresses = addresses.map((one) => (one === before ? address : one));
      return address;
    },
    remove: (id: string) => {
      addresses = addresses.filter((address) => address.id !== id);
    },
    makeDefault: (id: string) => {
      // Copies every address, so objects fetched earlier no longer count as `before`.
      addresses = addresses.map((address) => ({ ...address, isDefaultAddress: address.id === id }));
    },
  };
};

export type AddressBook = ReturnType<typeof createAddressBook>;
