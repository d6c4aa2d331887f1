import type { ComponentType } from 'react';
import type { HostPage } from '../host/createHost';
import { PartsCirclePage } from './PartsCirclePage';

/** The host's own pages that the app's roads lead through, by their route. */
export const hostPages: Partial<Record<string, ComponentType<{ page: HostPage }>>> = {
  'jyinquiry/circle': PartsCirclePage,
};
