import type { ReactNode } from 'react';
import { TeacherLeaveType } from '@/common/constant';
import type { Drawing } from '@/components/drawings/createDrawing';
import { teacherAttendance } from '@/components/drawings/teacherAttendance';
import {
  getSortedLeaveTypeSettingList,
  type TeacherApplySettingEx,
} from '@/core/records/staffApplications';
import { CustomIcon, ICON_SIZE } from './CustomIcon';

/** A type of leave that can be had. */
export interface LeaveCard {
  leaveTypeId: number;
  leaveType: TeacherLeaveType;
  name: string;
  svgComponent: ReactNode;
}

const { leave } = teacherAttendance;
const drawings = new Map<number, Drawing>([
  [TeacherLeaveType.Paid, leave.paid],
  [TeacherLeaveType.Compensatory, leave.compensatory],
  [TeacherLeaveType.Special, leave.special],
  [TeacherLeaveType.ChildCare, leave.childCare],
  [TeacherLeaveType.ParentCare, leave.parentCare],
  [TeacherLeaveType.Summer, leave.summer],
  [TeacherLeaveType.Absence, leave.absence],
  [TeacherLeaveType.Delay, leave.delay],
  [TeacherLeaveType.LeaveEarly, leave.leaveEarly],
]);

/** In rows of two. */
export function buildCardRows(leaveSetting: TeacherApplySettingEx['leaveSetting']): LeaveCard[][] {
  const cards = getSortedLeaveTypeSettingList(leaveSetting)
    .filter(({ enable }) => enable)
    .map(({ id, type, name, shortName, color }) => {
      const Picture = drawings.get(type);
      return {
        leaveTypeId: id,
        leaveType: type,
        name,
        svgComponent: Picture ? (
          <Picture height={ICON_SIZE} width={ICON_SIZE} />
        ) : (
          <CustomIcon color={color} shortName={shortName} />
        ),
      };
    });
  return cards.flatMap((_, index) => (index % 2 === 0 ? [cards.slice(index, index + 2)] : []));
}
