import { createContext, useContext } from 'react';
import type { RouteName } from './types';

/** Fetches the code of a screen by its name. The stack of the screens provides it. */
export const ScreenCode = createContext<(name: RouteName) => Promise<void>>(async () => {});

/** For screens that are likely to be opened next. */
export const usePrepareScreen = () => useContext(ScreenCode);
