import type { ComponentType } from 'react';
import type { HostPage } from '../host/createHost';
import { PartsCirclePage } from './PartsCirclePage';

type OwnPage = { title: string; Page: ComponentType<{ page: HostPage }> };

/** The host's own pages that the app's roads lead through, by their route. */
export const hostPages: Partial<Record<string, OwnPage>> = {
  'jyinquiry/circle': { title: '选择配件', Page: PartsCirclePage },
};
