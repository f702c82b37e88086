import { Dropdown } from '@/components/Dropdown';
import { parentItems, teacherItems } from '../../statuses';
import { useParentStatus, useTeacherStatus } from './StatusFilterProvider';

export type TabKey = 'fromParent' | 'fromTeacher';

/** Narrows the list of the tab in sight to one status. */
export function StatusFilter({ tabKey }: { tabKey: TabKey }) {
  const { parentStatus, setParentStatus } = useParentStatus();
  const { teacherStatus, setTeacherStatus } = useTeacherStatus();
  return tabKey === 'fromParent' ? (
    <Dropdown
      key={tabKey}
      data={parentItems}
      initSelected={parentItems.find(({ value }) => value === parentStatus)}
      onItemPress={({ value }) => setParentStatus(value)}
    />
  ) : (
    <Dropdown
      key={tabKey}
      data={teacherItems}
      initSelected={teacherItems.find(({ value }) => value === teacherStatus)}
      onItemPress={({ value }) => setTeacherStatus(value)}
    />
  );
}
