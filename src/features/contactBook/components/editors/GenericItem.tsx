import type { ReactNode } from 'react';
import { ContactBookItemType } from '@/common/constant/contactBook';
import { castItemValue } from '../../rules/items';
import type { ContactBookItem, ContactBookItemValue } from '../../types';
import { ImageItem } from './ImageItem';
import { SingleChoiceItem } from './SingleChoiceItem';
import { TemperatureItem } from './TemperatureItem';
import { TextItem } from './TextItem';
import { TimeRangeItem } from './TimeRangeItem';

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
