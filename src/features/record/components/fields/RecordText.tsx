import { FieldRow } from '@/components/Card';
import { TextArea, WordCountIndicator } from '@/components/TextArea';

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
  const text = value ?? '';
  if (!onChangeText) return <FieldRow isBelow={text !== ''} label={label} value={text} />;
  return (
    <FieldRow isBelow label={label}>
      <TextArea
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
