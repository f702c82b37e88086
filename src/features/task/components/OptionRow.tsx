import { FieldRow } from '@/components/Card';
import { Switch } from '@/components/Switch';
import { useTranslate } from '@/i18n';

interface OptionRowProps {
  /** A text key. */
  label: string;
  value: boolean;
  disabled?: boolean;
  onChange: (value: boolean) => void;
}

export function OptionRow({ label, value, disabled, onChange }: OptionRowProps) {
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
