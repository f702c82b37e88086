import { Card } from '@/components/Card';
import { CheckBox } from '@/components/CheckBox';
import { i18nKeys } from '@/i18n';

interface RecordConfirmProps {
  isConfirmed: boolean;
  disabled: boolean;
  onChangeConfirmed: (isConfirmed: boolean) => void;
}

/** Approves the record with the next save. */
export const RecordConfirm = ({ isConfirmed, disabled, onChangeConfirmed }: RecordConfirmProps) => (
  <Card>
    <CheckBox
      checked={isConfirmed}
      disabled={disabled}
      onPress={onChangeConfirmed}
      text={i18nKeys.CLASS_RECORD_IS_CONFIRMED}
    />
  </Card>
);
