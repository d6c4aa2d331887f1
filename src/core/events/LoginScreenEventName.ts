import { keyMirror } from '#/core/constants/keyMirror';

export const LoginScreenEventName = keyMirror('LOGIN_SUCCESS', 'LOGIN_FAILED', 'LOGIN_CLOSE');
