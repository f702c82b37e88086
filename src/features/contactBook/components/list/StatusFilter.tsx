import { Dropdown } from '@/components/Dropdown';
import { parentItems, teacherItems } from '../../rules/statuses';
import { useParentStatus, useTeacherStatus } from './StatusFilterProvider';

export type TabKey = 'fromParent' | 'fromTeacher';

/** Narrows the list of the tab in sight to one status. */
export function StatusFilter({ tabKey }: { tabKey: TabKey }) {
  const { parentStatus, setParentStatus } = useParentStatus();
  const { teacherStatus, setTeacherStatus } = useTeacherStatus();
  return tabKey === 'fromParent' ? (
    <StatusDropdown
      items={parentItems}
      key={tabKey}
      onChange={setParentStatus}
      status={parentStatus}
    />
  ) : (
    <StatusDropdown
      items={teacherItems}
      key={tabKey}
      onChange={setTeacherStatus}
      status={teacherStatus}
    />
  );
}

interface StatusDropdownProps<Status> {
  items: { key: string; value: Status; label: string }[];
  status: Status;
  onChange: (status: Status) => void;
}

function StatusDropdown<Status>({ items, status, onChange }: StatusDropdownProps<Status>) {
  return (
    <Dropdown
      data={items}
      initSelected={items.find(({ value }) => value === status)}
      onItemPress={({ value }) => onChange(value)}
    />
  );
}
