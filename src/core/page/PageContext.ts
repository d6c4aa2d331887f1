import { createContext, useContext } from 'react';
import type { OpenPage } from './openPages';

/** The page that a component is drawn in; absent outside the screen wrapper. */
export const PageContext = createContext<OpenPage | undefined>(undefined);

export const usePage = () => useContext(PageContext);
