import { SwitchRow } from '@/components/Card';
import { i18nKeys } from '@/i18n';

interface SwitchDoneProps {
  isDone: boolean;
  onSwitchValue: (isDone: boolean) => void;
}

export const SwitchDone = ({ isDone, onSwitchValue }: SwitchDoneProps) => (
  <SwitchRow label={i18nKeys.DAYCARE_DETAIL_ISDONE} onChange={onSwitchValue} value={isDone} />
);
