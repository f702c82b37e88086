import { ContactBookItemTarget } from '@/common/constant/contactBook';
import { useContactBookParentRecordList } from '../../queries';
import { getContactBookParentStatus } from '../../rules/dayList';
import { DayList } from './DayList';
import { ParentListItem } from './ParentListItem';
import { useParentStatus } from './StatusFilterProvider';
import { useClassSelectorResult, useDayList, useSelectedDate } from './useDayList';

/** What came from home on the day. */
export function FromParentTab() {
  const { parentStatus } = useParentStatus();
  const { selectedClassIds } = useClassSelectorResult();
  const records = useContactBookParentRecordList(useSelectedDate(), selectedClassIds, parentStatus);
  const list = useDayList({
    side: ContactBookItemTarget.Parent,
    records,
    getStatus: getContactBookParentStatus,
  });
  return <DayList {...list} renderItem={(row) => <ParentListItem {...row} />} />;
}
