import { createContext } from 'react';
import type { BrowserMap } from './types';

export const MapContext = createContext<BrowserMap | undefined>(undefined);
