import { Switch } from '@/components/Switch';
import { useTranslate } from '@/i18n';
import { FieldRow } from './FieldRow';

interface SwitchRowProps {
  /** A text key. */
  label: string;
  value: boolean;
  disabled?: boolean;
  onChange: (value: boolean) => void;
}

/** A row of a form that is switched on and off. */
export function SwitchRow({ label, value, disabled, onChange }: SwitchRowProps) {
  const translate = useTranslate();
  return (
    <FieldRow label={label}>
      <Switch
        accessibilityLabel={translate(label)}
        disabled={disabled}
        onValueChange={onChange}
        value={value}
      />
    </FieldRow>
  );
}
