/*
 * Adapts the general entries editor to time ranges by supplying the dialog, the text of an entry
 * and a starting value.
 */
import { TimeRangePicker } from '@/components/pickers/TimeRangePicker';
import { formatTimeRange } from '../../rules/formatTimeRange';
import type { TimeRangeEntry } from '../../types';
import { EntriesItem } from './EntriesItem';
import type { ItemEditorProps } from './types';

interface TimeRangeItemProps extends ItemEditorProps<TimeRangeEntry> {
  maxRecordCount: number;
}

const NOON = '12:00';
/**
 * A new range starts and ends at noon, so both ends are set before anything is picked.
 */
const firstEntry = { startTime: NOON, endTime: NOON };

export const TimeRangeItem = (item: TimeRangeItemProps) => (
  <EntriesItem
    {...item}
    firstEntry={firstEntry}
    renderDialog={(dialog) => <TimeRangePicker {...dialog} itemName={item.title} />}
    showRecordTime={false}
    valueFormatter={({ startTime, endTime }) => formatTimeRange(startTime, endTime, false)}
  />
);
