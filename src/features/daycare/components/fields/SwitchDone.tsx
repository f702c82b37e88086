import { Switch } from '@/components/Switch';
import { i18nKeys, useTranslate } from '@/i18n';
import { RowWrapper } from '../RowWrapper';

interface SwitchDoneProps {
  isDone: boolean;
  onSwitchValue: (isDone: boolean) => void;
}

/** Says that nothing is missing in the record. */
export function SwitchDone({ isDone, onSwitchValue }: SwitchDoneProps) {
  const translate = useTranslate();
  const label = i18nKeys.DAYCARE_DETAIL_ISDONE;
  return (
    <RowWrapper label={label}>
      <Switch accessibilityLabel={translate(label)} onValueChange={onSwitchValue} value={isDone} />
    </RowWrapper>
  );
}
