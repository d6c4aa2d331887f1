import axios, { AxiosError, type AxiosResponse } from 'axios';
import type { NativeUserInfo } from '#/core/host/userInfo';

const remember = (name: string, value: string) => {
  // biome-ignore lint/suspicious/noDocumentCookie: the server reads it from the very next request
  document.cookie = `${name}=${value}; path=/`;
};

/**
 * Gives this browser a platform of its own, before the first of several requests at once could start two, and tells it who
 * is signed in.
 */
export const startSession = (userLoginId = '') => {
  if (!document.cookie.includes('session=')) remember('session', `${Date.now()}-${Math.random()}`);
  remember('user', userLoginId);
};

/** What the platform has changed in the user's record. */
export const readUser = async (): Promise<NativeUserInfo> => (await fetch('/platform/host/user')).json();

/** Brings the platform's lines into the preview's log. */
export const followPlatformLog = (write: (line: string) => void) => {
  const follow = (response?: AxiosResponse) => {
    const line = response?.headers['platform-log'];
    if (line) write(decodeURIComponent(line));
  };
  axios.interceptors.response.use(
    (response) => {
      follow(response);
      return response;
    },
    (failure) => {
      if (failure instanceof AxiosError) follow(failure.response);
      throw failure;
    },
  );
};
