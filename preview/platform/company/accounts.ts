import type { NativeUserInfo } from '#/core/host/userInfo';
import { sampleUser, sampleUsers } from '../../host/sampleUser';

/** The people who can sign in, as the platform knows them. */
export const createAccounts = () => {
  const changes = new Map<NativeUserInfo, NativeUserInfo>();
  let signedIn = sampleUser;
  const changed = () => changes.get(signedIn) ?? {};
  return {
    /** Whoever is not known leaves the last one signed in. */
    signIn: (userLoginId?: string) => {
      signedIn = Object.values(sampleUsers).find((user) => user.userLoginId === userLoginId) ?? signedIn;
    },
    /** What differs from the record that the host started with. */
    changed,
    present: (): NativeUserInfo => ({ ...signedIn, ...changed() }),
    change: (fields: NativeUserInfo) => void changes.set(signedIn, { ...changed(), ...fields }),
  };
};

export type Accounts = ReturnType<typeof createAccounts>;
