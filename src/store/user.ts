/*
 * Holds the signed-in user's shared data: the host's record, the addresses, balances and the state
 * of certification. Most actions merge or set fields directly; a change of the default address
 * instead goes through `withDefaultAddress`, which brings the flags in the list, the id and the
 * chosen address into line. A reset returns to the initial state but carries the login name and id
 * over.
 */
import type { NativeUserInfo } from '#/core/host/userInfo';
import type { AgreementSignState, CompanyAgreement } from '#/services/agreementService';
import type { PostalAddress } from '#/services/PostalAddress';
import type { updateUser } from './actions';
import { actionTypes } from './actionTypes';
import type { AnyAction } from './anyAction';

/** How far the company's certification and agreements are. */
export type QualificationInfo = AgreementSignState & {
  isQualified?: boolean;
  companyAgreementInfo?: CompanyAgreement;
};

/** The shared part of the user's data, together with the host's record of the user. */
export type UserState = Omit<NativeUserInfo, 'logined'> & {
  logined: boolean;
  loginedRong: boolean;
  netStatus: boolean;
  addressList: PostalAddress[];
  selectedAddressId: string;
  /** "0" when there is none. */
  defaultAddressId: string;
  defaultAddress: Partial<PostalAddress> | undefined;
  saveMoney: object;
  creditInfo: Record<string, unknown>;
  goldCoinCount: number;
  goldCoinDeductionRate: number;
  pointCount: number;
  couponNumber: number;
  isSignIn: boolean;
  rongCloudToken: string;
  addressId: string;
  qualificationInfo: QualificationInfo;
  loginName?: string;
};

const initialUser: UserState = {
  logined: false,
  loginedRong: true,
  netStatus: true,
  addressList: [],
  selectedAddressId: '',
  defaultAddressId: '0',
  defaultAddress: {},
  saveMoney: {},
  creditInfo: {},
  goldCoinCount: 0,
  goldCoinDeductionRate: 0,
  pointCount: 0,
  couponNumber: 0,
  isSignIn: false,
  rongCloudToken: '',
  addressId: '0',
  qualificationInfo: {},
};

/**
 * With '1' flagged and '2' requested, '1' loses its flag, '2' gains it and `defaultAddress`
 * becomes entry '2'.
 */
const withDefaultAddress = (state: UserState, defaultAddressId: string): UserState => {
  const addressList = state.addressList.map((address) => {
    const isDefaultAddress = address.id === defaultAddressId;
    // A missing flag counts as false. Entries whose flag is already right keep their identity, so
    // rows drawn from them need no redraw.
    return isDefaultAddress === Boolean(address.isDefaultAddress) ? address : { ...address, isDefaultAddress };
  });
  // An id that is not in the list falls back to the first address, which is not flagged; an empty
  // list gives undefined.
  const defaultAddress = addressList.find(({ id }) => id === defaultAddressId) ?? addressList[0];
  return { ...state, addressList, defaultAddressId, defaultAddress };
};

export const user = (state: UserState = initialUser, action: AnyAction): UserState => {
  switch (action.type) {
    case actionTypes.UPDATE_USER:
      // A merge alone does not derive anything: whoever sends a new `addressList` also has to send
      // the default fields or dispatch the default id afterwards.
      return { ...state, ...(action as ReturnType<typeof updateUser>).user };
    case actionTypes.RESET_ALL: {
      const { loginName, userLoginId } = state;
      // An empty name or id spreads nothing, so the key is left out instead of being present
      // without a value.
      return { ...initialUser, ...(loginName && { loginName }), ...(userLoginId && { userLoginId }) };
    }
    case actionTypes.SET_DEFAULT_ADDRESS_ID:
      return withDefaultAddress(state, action.defaultAddressId as string);
    case actionTypes.SET_SELECTED_ADDRESS_ID:
      return { ...state, selectedAddressId: action.selectedAddressId as string };
    case actionTypes.GET_SAVED_MONEY:
      return { ...state, saveMoney: action.saveMoney as object };
    default:
      return state;
  }
};
