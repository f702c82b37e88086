import { Switch } from '@/components/Switch';
import { i18nKeys, useTranslate } from '@/i18n';
import { Label } from '../Label';
import { RowWrapper } from '../RowWrapper';

interface SwitchDoneProps {
  isDone: boolean;
  onSwitchValue: (isDone: boolean) => void;
}

export function SwitchDone({ isDone, onSwitchValue }: SwitchDoneProps) {
  const translate = useTranslate();
  return (
    <RowWrapper>
      <Label>{i18nKeys.DAYCARE_DETAIL_ISDONE}</Label>
      <Switch
        accessibilityLabel={translate(i18nKeys.DAYCARE_DETAIL_ISDONE)}
        onValueChange={onSwitchValue}
        value={isDone}
      />
    </RowWrapper>
  );
}
