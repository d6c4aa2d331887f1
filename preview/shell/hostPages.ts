import type { ComponentType } from 'react';
import type { HostPage } from '../host/createHost';

/** The host's own pages that the app's roads lead through, by their route. */
export const hostPages: Partial<Record<string, ComponentType<{ page: HostPage }>>> = {};
