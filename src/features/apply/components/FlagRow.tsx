import { FieldRow } from '@/components/Card';
import { CheckBox } from '@/components/CheckBox';
import { colors } from '@/components/tokens';
import { useTranslate } from '@/i18n';
import type { Flag } from '../types';

interface FlagRowProps {
  /** A text key. */
  label: string;
  value?: Flag | null;
}

// Nobody can press it, but everybody must be able to read it.
const theme = { disabledColor: colors.text.third };

/** A row that tells yes or no by a box that nobody can tick. */
export function FlagRow({ label, value }: FlagRowProps) {
  const translate = useTranslate();
  return (
    <FieldRow label={label}>
      <CheckBox
        accessibilityLabel={translate(label)}
        checked={Boolean(value)}
        checkedIcon="zp-checkbox-on"
        disabled
        iconRight
        theme={theme}
        uncheckedIcon="zp-checkbox-off"
      />
    </FieldRow>
  );
}
