import { TopWindow } from '../browser/TopWindow';
import type { SheetWindowProps } from './types';

export function SheetWindow({ label, onClose, children }: SheetWindowProps) {
  return (
    <TopWindow role="dialog" align="end" label={label} onClose={onClose}>
      {children}
    </TopWindow>
  );
}
