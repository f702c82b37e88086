import { ContactBookItemType, type ContactBookRecordType } from '@/common/constant/contactBook';
import { formatTimeRange } from '@/core/texts';
import {
  ContactBookBuildInName,
  type ContactBookItem,
  type ContactBookItemValue,
  type ContactBookKidDay,
  type TextEntry,
  type TimeRangeEntry,
} from '../types';
import { castItemValue, getBuiltinImageItem, getBuiltinSummaryItem, parseItemValue } from './items';
import { getTemperatureOptionColor, TEMPERATURE_UNIT } from './temperature';

/** An item of a record with the entries that the record holds. */
export interface ContactBookDetailItem extends Pick<
  ContactBookItem,
  'id' | 'type' | 'code' | 'name' | 'builtInName'
> {
  value: ContactBookItemValue;
}

interface DetailSettings {
  items: readonly ContactBookItem[];
  contactBookDetail?: ContactBookKidDay;
  type: ContactBookRecordType;
}

/** Puts one side's record of a day in order for the screen; entries of unknown items stay out. */
export function prepareDetail({ items, contactBookDetail, type }: DetailSettings) {
  const record = contactBookDetail?.records.find((it) => it.type === type);
  const summaryId = getBuiltinSummaryItem(items)?.id;
  const imageId = getBuiltinImageItem(items)?.id;
  const written = (record?.items ?? []).flatMap(
    ({ contactBookItemId, value }): ContactBookDetailItem[] => {
      const item = items.find(({ id }) => id === contactBookItemId);
      if (!item) return [];
      const { id, type: kind, code, name, builtInName } = item;
      return [{ id, type: kind, code, name, builtInName, value: parseItemValue(value) }];
    },
  );
  return {
    record,
    summaryItem: written.find(({ id }) => id === summaryId),
    imageItem: written.find(({ id }) => id === imageId),
    normalItems: written
      .filter(({ id }) => id !== summaryId && id !== imageId)
      .sort((a, b) => a.code - b.code),
  };
}

interface DisplayEntry {
  string: string;
  color?: string;
  /** In parentheses. */
  recordTime?: string;
}

/** What shows of each entry of an item; pictures have no words. */
export function getItemValueStringList({
  type,
  builtInName,
  value,
}: Pick<ContactBookDetailItem, 'type' | 'builtInName' | 'value'>): DisplayEntry[] {
  const withTime = ({ recordTime }: TextEntry | TimeRangeEntry) =>
    recordTime ? { recordTime: `(${recordTime})` } : {};

  if (type === ContactBookItemType.TimeRange) {
    const isNight = builtInName === ContactBookBuildInName.ParentSleep;
    return castItemValue<TimeRangeEntry>(value).map((entry) => ({
      string: formatTimeRange(entry.startTime, entry.endTime, isNight),
      ...withTime(entry),
    }));
  }
  if (type === ContactBookItemType.Image) return [];
  return castItemValue<TextEntry>(value).map((entry) =>
    type === ContactBookItemType.Temperature
      ? {
          string: entry.value + TEMPERATURE_UNIT,
          color: getTemperatureOptionColor(Number(entry.value)),
          ...withTime(entry),
        }
      : { string: entry.value, ...withTime(entry) },
  );
}
