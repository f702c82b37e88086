import { FieldRow } from '@/components/Card';
import { TextArea, WordCountIndicator } from '@/components/TextArea';
import { useTranslate } from '@/i18n';

interface RecordTextProps {
  /** A text key, or the institution's own name of it. */
  label: string;
  value?: string | null;
  /** A longer text can be typed, but not saved. */
  maxLength: number;
  disabled?: boolean;
  /** Makes it a field. */
  onChangeText?: (text: string) => void;
}

/** One of the texts of a record, below its name. */
export function RecordText({ label, value, maxLength, disabled, onChangeText }: RecordTextProps) {
  const translate = useTranslate();
  const text = value ?? '';
  if (!onChangeText) return <FieldRow isBelow={text !== ''} label={label} value={text} />;
  return (
    <FieldRow isBelow label={label}>
      <TextArea
        accessibilityLabel={translate(label)}
        disabled={disabled}
        onChangeText={onChangeText}
        place="row"
        scrollEnabled={false}
        value={text}
      />
      <WordCountIndicator current={text.length} max={maxLength} />
    </FieldRow>
  );
}
