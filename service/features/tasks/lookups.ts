import type { NurseryData } from '../../data/index.ts';
import { ofInstitution } from '../../records.ts';
import { refuse } from '../../refusals.ts';
import type { Shaped } from '../../shapes.ts';
import type { listQuery } from './forms.ts';
import { objectId, type Task } from './records.ts';

type Query = Shaped<typeof listQuery>;
type Wanted = Pick<Query, 'taskType'> & Partial<Omit<Query, 'page' | 'limit' | 'mode'>>;

export interface Visit {
  data: NurseryData;
  institution: { id: number };
  teacher: { id: number };
}

export const entryOf = ({ TargetByStaff }: Task, { id }: { id: number }) =>
  TargetByStaff.find(({ StaffId }) => StaffId === id);

/** The tasks that the teacher has received or sent, with the pinned ones before the others. */
export function findTasks({ data, institution, teacher }: Visit, wanted: Wanted, now: Date) {
  const isWanted = (task: Task) => {
    const entry = entryOf(task, teacher);
    const isMine = wanted.taskType === 0 ? entry : task.Creator.StaffId === teacher.id;
    const { autoCreate = 0, creatorId, keyword = '', readStatus, doneStatus, isFavorite } = wanted;
    return (
      isMine &&
      (autoCreate === 0 || task.isAutoCreate === (autoCreate === 2)) &&
      (creatorId === undefined || task.Creator.StaffId === creatorId) &&
      task.Content.includes(keyword) &&
      (readStatus === undefined || Boolean(entry?.LastReadTime) === readStatus) &&
      (doneStatus === undefined || Boolean(entry?.DoneTime) === doneStatus) &&
      (isFavorite === undefined || entry?.isFavorite === isFavorite)
    );
  };
  const isOnTop = ({ isTop, topExpiredDate }: Task) =>
    isTop === true && (topExpiredDate ?? '') > now.toISOString();
  return ofInstitution(data.tasks, institution)
    .filter(isWanted)
    .sort((a, b) => Number(isOnTop(b)) - Number(isOnTop(a)) || (a.Created < b.Created ? 1 : -1));
}

export function requireTask({ data, institution }: Visit, taskId: string) {
  const task = ofInstitution(data.tasks, institution).find(({ _id }) => _id === taskId);
  return task ?? refuse('QK_DATA_NOT_EXIST', 400);
}

/** Nobody changes what a colleague has written. */
export function requireOwn(visit: Visit, taskId: string) {
  const task = requireTask(visit, taskId);
  return task.Creator.StaffId === visit.teacher.id ? task : refuse('QK_NO_PERMISSION', 403);
}

export function newObjectId({ tasks }: NurseryData) {
  const ids = tasks.flatMap(({ _id, Replies }) => [_id, ...Replies.map((reply) => reply._id)]);
  return objectId(Math.max(...ids.map((id) => Number.parseInt(id.slice(4), 16)), 0) + 1);
}

export const path = '/api/communication/v4/task/zt';
export const task = ':taskId{5eed[0-9a-f]+}';
