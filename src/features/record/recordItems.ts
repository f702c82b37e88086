import type { ClassRecordSetting } from '@/core/records/classRecords';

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
