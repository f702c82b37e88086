import type { PropsWithChildren } from 'react';
import { TopWindow } from '../browser/TopWindow';

export type CropperWindowProps = PropsWithChildren<{ onClose: () => void }>;

export const CropperWindow = ({ onClose, children }: CropperWindowProps) => (
  <TopWindow role="dialog" align="center" isBare onClose={onClose}>
    {children}
  </TopWindow>
);
