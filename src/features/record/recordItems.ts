import type { ClassRecordSetting } from '@/core/records/classRecords';
import { i18nKeys } from '@/i18n';
import type { RecordSetting } from './queries';
import type { Written } from './recordDraft';

const items = [
  { type: 'item1', flag: 'isShowItem1', label: 'item1Name' },
  { type: 'item2', flag: 'isShowItem2', label: 'item2Name' },
  { type: 'item3', flag: 'isShowItem3', label: 'item3Name' },
  { type: 'item4', flag: 'isShowItem4', label: 'item4Name' },
] as const;

/** The free texts that the institution wants in its records, under its own names. */
export const getShownItems = (setting?: ClassRecordSetting) =>
  items
    .filter(({ flag }) => setting?.[flag])
    .map(({ type, label }) => ({ type, label: setting?.[label] ?? '' }));

export const SPECIAL_LENGTH = 120;
export const ITEM_LENGTH = 500;

/** Tells of the first text in sight that is too long to be saved. */
export function checkRecordItemMaxLength(
  record: Written,
  { isShowSpecialRecord, shownItems }: Pick<RecordSetting, 'isShowSpecialRecord' | 'shownItems'>,
  translate: (key: string) => string,
): string | undefined {
  const isOver = (text: string | null | undefined, limit: number) => (text ?? '').length > limit;
  const tell = (label: string, message: string) => `「${translate(label)}」${translate(message)}`;

  if (isShowSpecialRecord && isOver(record.specialRecord, SPECIAL_LENGTH)) {
    return tell(i18nKeys.CLASS_RECORD_SPECIAL_RECORDER, i18nKeys.CLASS_RECORD_CONTENT_LENGTH_120);
  }
  const item = shownItems.find(({ type }) => isOver(record[type], ITEM_LENGTH));
  return item && tell(item.label, i18nKeys.CLASS_RECORD_CONTENT_LENGTH_500);
}
