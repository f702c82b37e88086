import { TextArea } from '@/components/TextArea';
import { i18nKeys } from '@/i18n';
import { Row, type RowProps } from './Row';

interface ReasonRowProps extends Omit<RowProps, 'children' | 'isBelow' | 'containerStyle'> {
  value: string;
  onValueChange: (reason: string) => void;
  disabled?: boolean;
}

export function ReasonRow({ value, onValueChange, disabled = false, ...row }: ReasonRowProps) {
  return (
    <Row {...row} isBelow>
      <TextArea
        height={120}
        maxLength={250}
        onChangeText={onValueChange}
        place="row"
        placeholder={i18nKeys.TEACHER_ATTENDANCE_INPUT_PLACEHOLDER}
        readOnly={disabled}
        value={value}
      />
    </Row>
  );
}
