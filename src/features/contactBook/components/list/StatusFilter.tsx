import { Dropdown } from '@/components/Dropdown';
import { font } from '@/components/tokens';
import { useOrientationChange } from '@/core/hooks';
import { useTranslate } from '@/i18n';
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

/** A longer choice would be cut in the header of a small phone; English ones are long. */
const LONG = 10;

function StatusDropdown<Status>({ items, status, onChange }: StatusDropdownProps<Status>) {
  const translate = useTranslate();
  const { isSmallDevice } = useOrientationChange();
  const selected = items.find(({ value }) => value === status);
  const isCut = isSmallDevice && translate(selected?.label).length > LONG;
  return (
    <Dropdown
      btnTitleStyle={isCut && { fontSize: font.size.m }}
      data={items}
      initSelected={selected}
      onItemPress={({ value }) => onChange(value)}
    />
  );
}
