import { StyleSheet } from 'react-native';
import { TextArea } from '@/components/TextArea';
import { i18nKeys, useTranslate } from '@/i18n';
import { Row, type RowProps } from './Row';

interface ReasonRowProps extends Omit<RowProps, 'children' | 'isBelow' | 'containerStyle'> {
  value: string;
  onValueChange: (reason: string) => void;
  disabled?: boolean;
}

export function ReasonRow({ value, onValueChange, disabled = false, ...row }: ReasonRowProps) {
  const translate = useTranslate();
  return (
    <Row {...row} isBelow>
      <TextArea
        accessibilityLabel={translate(row.label)}
        containerStyle={styles.field}
        hasBorder={false}
        hasBorderRadius
        height={120}
        inputStyle={styles.text}
        maxLength={250}
        onChangeText={onValueChange}
        placeholder={i18nKeys.TEACHER_ATTENDANCE_INPUT_PLACEHOLDER}
        readOnly={disabled}
        value={value}
      />
    </Row>
  );
}

// Its text stands below the label, with room for the frame of a focused field.
const styles = StyleSheet.create({
  field: { marginHorizontal: -8 },
  text: { paddingHorizontal: 8 },
});
