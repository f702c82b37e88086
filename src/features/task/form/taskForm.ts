import { getDateStart } from '@/common/dates';
import type { TaskAttachment } from '@/features/attachments';
import { getCompactContent } from '../taskText';
import type { RelatedItemInfo, TaskExtra, TaskForwardInfo, TaskRecord } from '../types';

interface Named {
  id: number;
  name: string;
}

export interface TaskForm {
  /** The other list of receivers is kept, but not sent. */
  toType: 'team' | 'staff';
  teamList: Named[];
  staffList: Named[];
  content: string;
  attachments: TaskAttachment[];
  openMarkDone: boolean;
  sendTaskEmail: boolean;
  isTop: boolean;
  topExpiredDate: Date;
  relatedItem?: RelatedItemInfo | null;
  extra?: TaskExtra | null;
}

export interface TaskFormProps {
  form: TaskForm;
  change: (members: Partial<TaskForm> | ((form: TaskForm) => Partial<TaskForm>)) => void;
}

export function getDefaultExpiry(): Date {
  const day = getDateStart(new Date());
  day.setDate(day.getDate() + 3);
  return day;
}

export const createTaskForm = (openMarkDone = false): TaskForm => ({
  toType: 'team',
  teamList: [],
  staffList: [],
  content: '',
  attachments: [],
  openMarkDone,
  sendTaskEmail: false,
  isTop: false,
  topExpiredDate: getDefaultExpiry(),
});

export function toTaskForm(task: TaskRecord): TaskForm {
  const teamList = task.teacherTeams.map(({ teamId: id, name }) => ({ id, name }));
  const staffList = task.TargetByStaff.map(({ StaffId: id, StaffName: name }) => ({ id, name }));
  return {
    ...createTaskForm(),
    toType: teamList.length === 0 && staffList.length > 0 ? 'staff' : 'team',
    teamList,
    staffList,
    content: getCompactContent(task.Content),
    attachments: task.Attachments,
    isTop: Boolean(task.isTop),
    ...(task.topExpiredDate && { topExpiredDate: new Date(task.topExpiredDate) }),
    relatedItem: task.RelatedItem,
    extra: task.extra,
  };
}

/** A colleague whose task is forwarded gets the answer. */
export const toForwardForm = (
  { Creator, Content, Attachments, RelatedItem, extra, isAutCreate }: TaskForwardInfo,
  creatorName: string,
): TaskForm => ({
  ...createTaskForm(),
  ...(!isAutCreate && { toType: 'staff', staffList: [{ id: Creator.StaffId, name: creatorName }] }),
  content: `//@${creatorName}:${getCompactContent(Content)}`,
  attachments: Attachments,
  relatedItem: RelatedItem,
  extra,
});
