import {
  DEFAULT_TEMPERATURE,
  getTemperatureOptionColor,
  getTemperatureOptions,
  TEMPERATURE_UNIT,
} from '../../rules/temperature';
import { RecordTimeOption, type TextEntry } from '../../types';
import { EntriesItem } from './EntriesItem';
import { SingleChoicePicker } from './SingleChoicePicker';
import type { ItemEditorProps } from './types';

interface SingleChoiceItemProps extends ItemEditorProps<TextEntry> {
  maxRecordCount: number;
  recordTimeOption: RecordTimeOption;
  options: readonly string[];
}

/** Entries that are chosen from the item's own options; without options there is nothing to add. */
export function SingleChoiceItem({
  recordTimeOption,
  options,
  maxRecordCount,
  ...item
}: SingleChoiceItemProps) {
  const showRecordTime = recordTimeOption !== RecordTimeOption.Hide;
  return (
    <EntriesItem
      {...item}
      maxRecordCount={options.length > 0 ? maxRecordCount : 0}
      renderDialog={(dialog) => (
        <SingleChoicePicker
          {...dialog}
          itemName={item.title}
          options={options.map((option) => ({ label: option, value: option }))}
          showRecordTime={showRecordTime}
        />
      )}
      showRecordTime={showRecordTime}
    />
  );
}

interface TemperatureItemProps extends ItemEditorProps<TextEntry> {
  maxRecordCount: number;
  recordTimeOption: RecordTimeOption;
}

const options = getTemperatureOptions();
const wheelStyles = new Map(
  options.map(({ value, fontSize, color }) => [value, { fontSize, color }]),
);

const firstEntry = { value: DEFAULT_TEMPERATURE };

export function TemperatureItem({ recordTimeOption, ...item }: TemperatureItemProps) {
  const showRecordTime = recordTimeOption !== RecordTimeOption.Hide;
  return (
    <EntriesItem
      {...item}
      firstEntry={firstEntry}
      optionStyle={(value) => ({ color: getTemperatureOptionColor(Number(value)) })}
      renderDialog={(dialog) => (
        <SingleChoicePicker
          {...dialog}
          itemName={item.title}
          options={options}
          optionStyle={(value) => wheelStyles.get(value)}
          showRecordTime={showRecordTime}
        />
      )}
      showRecordTime={showRecordTime}
      // Also says what other programs stored that is not on the scale.
      valueFormatter={({ value }) => value + TEMPERATURE_UNIT}
    />
  );
}
