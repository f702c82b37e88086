import { Picker } from '@/components/pickers/Picker';
import type { PickerOption, PickerValue } from '@/components/pickers/types';
import { useTranslate } from '@/i18n';
import { Row, type RowProps } from './Row';
import { Value } from './Value';

interface PickProps<Choice extends PickerValue> {
  options: readonly PickerOption<Choice>[];
  value: Choice | undefined;
  onValueChange: (value: Choice) => void;
  disabled?: boolean;
}

/** One out of a list, without its row. */
export function ValuePicker<Choice extends PickerValue>({
  label,
  options,
  value,
  onValueChange,
  disabled = false,
}: PickProps<Choice> & { label: string }) {
  const translate = useTranslate();
  const text = translate(options.find((option) => option.value === value)?.label);
  if (disabled || options.length === 0) return <Value isFixed text={text} />;
  return (
    <Picker
      accessibilityLabel={`${translate(label)} ${text}`.trim()}
      customLabelComponent={<Value text={text} />}
      onOk={(chosen) => {
        if (chosen) onValueChange(chosen);
      }}
      options={options}
      selectedValue={value}
    />
  );
}

export type PickRowProps<Choice extends PickerValue> = Omit<RowProps, 'children' | 'isBelow'> &
  PickProps<Choice>;

export const PickRow = <Choice extends PickerValue>({
  options,
  value,
  onValueChange,
  disabled,
  ...row
}: PickRowProps<Choice>) => (
  <Row {...row}>
    <ValuePicker
      disabled={disabled}
      label={row.label ?? ''}
      onValueChange={onValueChange}
      options={options}
      value={value}
    />
  </Row>
);
