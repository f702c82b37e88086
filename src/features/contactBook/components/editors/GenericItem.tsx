import type { ReactNode } from 'react';
import { ContactBookItemType } from '@/common/constant/contactBook';
import { FieldRow } from '@/components/Card';
import { TimeRangePicker } from '@/components/pickers/TimeRangePicker';
import { TextArea } from '@/components/TextArea';
import { formatTimeRange } from '@/core/texts';
import { i18nKeys } from '@/i18n';
import { castItemValue } from '../../rules/items';
import { MAX_TEXT_LENGTH } from '../../rules/upsert';
import type { ContactBookItem, ContactBookItemValue, TextEntry, TimeRangeEntry } from '../../types';
import { SingleChoiceItem, TemperatureItem } from './ChoiceItems';
import { EntriesItem } from './EntriesItem';
import { ImageItem } from './ImageItem';
import type { ItemEditorProps } from './types';

interface GenericItemProps {
  itemConfig: ContactBookItem;
  value: ContactBookItemValue;
  onChange: (itemConfig: ContactBookItem, value: ContactBookItemValue) => void;
  /** Only pictures are uploaded. */
  onUploadingChange: (itemConfig: ContactBookItem, isUploading: boolean) => void;
  /** Stands beside the title of a text or above pictures. */
  headerRight?: ReactNode;
}

/** The editor for the kind of the item; this app has none for radio buttons. */
export function GenericItem({
  itemConfig,
  value,
  onChange,
  onUploadingChange,
  headerRight,
}: GenericItemProps) {
  const { name: title, required, maxRecordCount, recordTimeOption, options } = itemConfig;
  const item = {
    title,
    required,
    onChange: (next: ContactBookItemValue) => onChange(itemConfig, next),
  };
  switch (itemConfig.type) {
    case ContactBookItemType.Text:
      return <TextItem {...item} headerRight={headerRight} value={castItemValue(value)} />;
    case ContactBookItemType.Image:
      return (
        <ImageItem
          {...item}
          headerRight={headerRight}
          maxRecordCount={maxRecordCount}
          onUploadingChange={(isUploading) => onUploadingChange(itemConfig, isUploading)}
          value={castItemValue(value)}
        />
      );
    case ContactBookItemType.SingleChoice:
      return (
        <SingleChoiceItem
          {...item}
          maxRecordCount={maxRecordCount}
          options={options ?? []}
          recordTimeOption={recordTimeOption}
          value={castItemValue(value)}
        />
      );
    case ContactBookItemType.TimeRange:
      return (
        <TimeRangeItem {...item} maxRecordCount={maxRecordCount} value={castItemValue(value)} />
      );
    case ContactBookItemType.Temperature:
      return (
        <TemperatureItem
          {...item}
          maxRecordCount={maxRecordCount}
          recordTimeOption={recordTimeOption}
          value={castItemValue(value)}
        />
      );
    default:
      return null;
  }
}

const TextItem = ({ title, value, onChange, ...row }: ItemEditorProps<TextEntry>) => (
  <FieldRow {...row} isBelow label={title}>
    <TextArea
      maxLength={MAX_TEXT_LENGTH}
      minHeight={82}
      onChangeText={(text) => onChange(text === '' ? [] : [{ value: text }])}
      placeholder={i18nKeys.CONTACT_BOOK_INPUT_PLACEHOLDER}
      value={value[0]?.value ?? ''}
    />
  </FieldRow>
);

interface TimeRangeItemProps extends ItemEditorProps<TimeRangeEntry> {
  maxRecordCount: number;
}

const NOON = '12:00';
const firstEntry = { startTime: NOON, endTime: NOON };

const TimeRangeItem = (item: TimeRangeItemProps) => (
  <EntriesItem
    {...item}
    firstEntry={firstEntry}
    renderDialog={(dialog) => <TimeRangePicker {...dialog} itemName={item.title} />}
    showRecordTime={false}
    valueFormatter={({ startTime, endTime }) => formatTimeRange(startTime, endTime, false)}
  />
);
