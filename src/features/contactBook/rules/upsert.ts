import { ContactBookItemType, ContactBookRecordType } from '@/common/constant/contactBook';
import { getLocalDay } from '@/common/dates';
import type { Routes } from '@/core/navigation';
import type {
  ContactBookItem,
  ContactBookRecordSave,
  ItemValueMap,
  TimeRangeEntry,
} from '../types';
import { castItemValue, parseItemValue } from './items';

/** What the editor begins with. */
export function extractInfo(params: Routes['contactBookUpsert']) {
  const { kid } = params;
  const record = params.action === 'edit' ? params.record : undefined;
  const initItemValueMap: ItemValueMap = Object.fromEntries(
    (record?.items ?? []).map(({ contactBookItemId, value }) => [
      contactBookItemId,
      parseItemValue(value),
    ]),
  );
  return {
    gradeId: kid.gradeId,
    kid,
    day: params.action === 'edit' ? getLocalDay(params.record.date) : params.day,
    initItemValueMap,
    originalRecordId: record?.recordId ?? undefined,
  };
}

export type Fault = 'missing' | 'halfTimeRange';

/** What keeps an item from being saved; the others may stay empty. */
export function findFault(item: ContactBookItem, itemValueMap: ItemValueMap): Fault | undefined {
  const value = itemValueMap[item.id] ?? [];
  if (!item.required) return undefined;
  if (value.length === 0) return 'missing';
  const isHalf = ({ startTime, endTime }: TimeRangeEntry) => !startTime || !endTime;
  return item.type === ContactBookItemType.TimeRange &&
    castItemValue<TimeRangeEntry>(value).some(isHalf)
    ? 'halfTimeRange'
    : undefined;
}

export interface SaveArgs {
  kidId: number;
  kidName: string;
  /** "yyyy-MM-dd" */
  day: string;
  itemValueMap: ItemValueMap;
  /** Whether the record publishes itself at `publicTime`. */
  isPublic: boolean;
  publicTime: Date;
  /** Whether that could be decided here. */
  showSchedulePublicUI: boolean;
  /** Of the record that is edited. */
  originalPublicTime?: string | null;
}

/** Every item of the grade goes along, also an empty one; whatever else the record held does not. */
export const buildSaveBody = (
  { kidId, day, itemValueMap, isPublic, publicTime }: SaveArgs,
  items: readonly ContactBookItem[],
  id?: number,
): ContactBookRecordSave => ({
  ...(id !== undefined && { id }),
  kidId,
  day,
  type: ContactBookRecordType.Teacher,
  items: items.map((item) => ({
    contactBookItemId: item.id,
    value: JSON.stringify(itemValueMap[item.id] ?? []),
  })),
  isPublic,
  ...(isPublic && { publicTime: publicTime.toISOString() }),
});
