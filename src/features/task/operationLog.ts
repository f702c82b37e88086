import { Module, Operation } from '@/common/bizLog';
import { dateFormat } from '@/common/dates';
import type { LogEntry } from '@/core/query';
import { MarkDone, type TaskCreateBody, type TaskEditBody, type TaskRecord } from './types';

type Receivers = Pick<TaskEditBody, 'teacherTeams' | 'TargetByStaff'>;

function getTargetText({ teacherTeams, TargetByStaff }: Receivers): string {
  const staff = `教職員 ${TargetByStaff.map(({ StaffName }) => StaffName).join('、')}`;
  const teams = teacherTeams.map(({ name }) => name).join('、');
  return teacherTeams.length > 0 ? `業務グループ  ${teams} の${staff}` : staff;
}

const toSwitch = (isOn?: boolean) => (isOn ? 'ON' : 'OFF');

const toEntry = (operation: string, content: Record<string, string | undefined>): LogEntry => ({
  module: Module.task,
  operation,
  content: { 操作: operation, ...content },
});

export function toUpsertEntry(task: TaskEditBody | TaskCreateBody, isMailSent: boolean): LogEntry {
  const isCreate = !task._id;
  const isMarkDone = 'isMarkDone' in task && task.isMarkDone === MarkDone.Open;
  return toEntry(isCreate ? Operation.add : Operation.update, {
    id: task._id,
    宛先: getTargetText(task),
    一番上に表示する: toSwitch(task.isTop),
    締切日時: task.topExpiredDate && dateFormat(task.topExpiredDate, 'yyyy/MM/dd HH:mm'),
    メールを同時に送信する: toSwitch(isMailSent),
    業務報告を依頼する: isCreate ? toSwitch(isMarkDone) : undefined,
  });
}

export const toDeleteEntry = (taskId: string, task?: TaskRecord | null): LogEntry =>
  toEntry(Operation.delete, { id: taskId, 宛先: task ? getTargetText(task) : undefined });
