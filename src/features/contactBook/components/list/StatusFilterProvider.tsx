import { createContext, useContext, useState, type ReactNode } from 'react';
import {
  ContactBookRecordParentStatus,
  ContactBookRecordTeacherStatus,
} from '@/common/constant/contactBook';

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
