import type { ReactNode } from 'react';

/** One component of the kit in its states. A file in `sections/` exports one or more of these. */
export type Section = { title: string; states: Record<string, ReactNode> };
