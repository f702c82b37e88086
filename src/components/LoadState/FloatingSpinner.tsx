import type { FC } from 'react';
import { ReloadLine } from './ReloadLine';

export const FloatingSpinner: FC<{ top?: number }> = ReloadLine;
