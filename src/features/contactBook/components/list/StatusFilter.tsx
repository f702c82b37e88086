import { createContext, useContext, useState, type ReactNode } from 'react';
import {
  ContactBookRecordParentStatus,
  ContactBookRecordTeacherStatus,
} from '@/common/constant/contactBook';
import { Dropdown } from '@/components/Dropdown';
import { parentItems, teacherItems } from '../../rules/statuses';

function useStatusFilter() {
  const [parentStatus, setParentStatus] = useState<ContactBookRecordParentStatus>(
    ContactBookRecordParentStatus.All,
  );
  const [teacherStatus, setTeacherStatus] = useState<ContactBookRecordTeacherStatus>(
    ContactBookRecordTeacherStatus.All,
  );
  return { parentStatus, setParentStatus, teacherStatus, setTeacherStatus };
}

const StatusFilterContext = createContext<ReturnType<typeof useStatusFilter> | undefined>(
  undefined,
);

/** What each tab is narrowed to, for as long as the screen is open. */
export const StatusFilterProvider = ({ children }: { children: ReactNode }) => (
  <StatusFilterContext value={useStatusFilter()}>{children}</StatusFilterContext>
);

function useFilter() {
  const filter = useContext(StatusFilterContext);
  if (!filter) throw new Error('The tabs of the contact book need their StatusFilterProvider.');
  return filter;
}

export function useParentStatus() {
  const { parentStatus, setParentStatus } = useFilter();
  return { parentStatus, setParentStatus };
}

export function useTeacherStatus() {
  const { teacherStatus, setTeacherStatus } = useFilter();
  return { teacherStatus, setTeacherStatus };
}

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
