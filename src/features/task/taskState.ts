import { i18nKeys } from '@/i18n';
import {
  AutoCreateFilter,
  MarkDone,
  TaskCreatorId_All,
  TaskCreatorId_Auto,
  type TaskExtra,
  type TaskListQuery,
  type TaskRecord,
  type TaskStaffRef,
  type TaskTargetStaff,
  TaskType,
} from './types';

/** Other clients of the service may leave the creator out. */
const nobody: TaskStaffRef = { StaffId: 0, StaffName: '' };

/** Prepares a task that has just arrived: names the service as the creator of its own tasks. */
export function procTask(task: TaskRecord): TaskRecord {
  task.Creator = { ...nobody, ...task.Creator };
  if (task.isAutoCreate) task.Creator.StaffName = i18nKeys.QK_QUENDOLARK;
  const byTime = (value: string, other: string) => Number(value > other) - Number(value < other);
  task.Replies.sort((a, b) => byTime(a.ReplyLastModified, b.ReplyLastModified));
  return task;
}

/** What an addressee has done with the task; nothing for those whom it was not sent to. */
export const getEntry = (targets: readonly TaskTargetStaff[], teacherId: number) =>
  targets.find(({ StaffId }) => StaffId === teacherId);

export function isUnRead({ TargetByStaff }: TaskRecord, teacherId: number): boolean {
  const entry = getEntry(TargetByStaff, teacherId);
  return entry !== undefined && !entry.LastReadTime;
}

export const canMarkDone = (task: TaskRecord, teacherId: number): boolean =>
  task.isMarkDone !== MarkDone.Close &&
  !task.isAutoCreate &&
  getEntry(task.TargetByStaff, teacherId) !== undefined;

/** The names of the addressees by what they have done; who has reported it done has read it, too. */
export function groupStaff(task?: TaskRecord | null) {
  const targets = task?.TargetByStaff ?? [];
  const namesOf = (belongs: (entry: TaskTargetStaff) => boolean) =>
    targets.filter(belongs).map(({ StaffName }) => StaffName);
  return {
    unRead: namesOf(({ LastReadTime }) => !LastReadTime),
    read: namesOf(({ LastReadTime }) => Boolean(LastReadTime)),
    done: namesOf(({ DoneTime }) => Boolean(DoneTime)),
  };
}

export function getTopStatus(isTop?: boolean, topExpiredDate?: string | null) {
  if (!isTop) return 'noTop';
  return new Date(topExpiredDate ?? '').getTime() > Date.now() ? 'top' : 'expiredTop';
}

interface SenderFilter {
  taskType: TaskType;
  fromId?: number;
}

/** The choice of a sender as the service understands it. */
export function getCreator({
  taskType,
  fromId = TaskCreatorId_All,
}: SenderFilter): Pick<TaskListQuery, 'autoCreate' | 'creatorId'> {
  if (fromId === TaskCreatorId_Auto) return { autoCreate: AutoCreateFilter.ONLY };
  if (fromId !== TaskCreatorId_All) {
    return { autoCreate: AutoCreateFilter.EXCLUDE, creatorId: fromId };
  }
  return taskType === TaskType.Out ? { autoCreate: AutoCreateFilter.EXCLUDE } : {};
}

export const getLinkForSNNShare = ({ url = '', channel }: TaskExtra, teacherId: number): string =>
  `${url}${channel === 'stuff' ? teacherId : ''}&pt=pt&_=&self=0`;

export const isPicture = (fileName: string): boolean =>
  ['jpeg', 'jpg', 'png', 'gif', 'bmp'].includes(fileName.split('.').at(-1)?.toLowerCase() ?? '');
