/*
 * Offers a shortcut for changing the user name through the general user info action.
 */
import { updateECUserInfo } from '#/store/userActions';

/**
 * Passes an object holding only `userName`; no other user field is mentioned.
 */
export const updateUserName = (userName: string) => updateECUserInfo({ userName });
