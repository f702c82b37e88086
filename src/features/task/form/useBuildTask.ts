import { useSelector } from '@/core/store';
import { useTeacherQuery } from '@/core/teacher';
import { convertContentToHtml } from '../taskText';
import { MarkDone, type TaskCreateBody, type TaskEditBody } from '../types';
import type { TaskForm } from './taskForm';

interface Receiver {
  id: number;
  name: string;
}

/** Writes the form as the service wants it; its attachments are settled later. */
export function useBuildTask(taskId?: string) {
  const { data: teacher } = useTeacherQuery();
  const StaffAvatar = useSelector(({ auth }) => auth.user?.profileImageURL);

  return (form: TaskForm, receivers: readonly Receiver[]): TaskEditBody | TaskCreateBody => {
    const { toType, content, teamList, isTop, topExpiredDate, relatedItem, extra } = form;
    const task: TaskEditBody = {
      Content: convertContentToHtml(content.trim()),
      teacherTeams: toType === 'team' ? teamList.map(({ id, name }) => ({ teamId: id, name })) : [],
      TargetByStaff: receivers.map(({ id, name }) => ({ StaffId: id, StaffName: name })),
      Attachments: [],
      isTop,
      topExpiredDate: isTop ? topExpiredDate.toISOString() : undefined,
    };
    if (taskId) return { _id: taskId, ...task };
    return {
      ...task,
      RelatedItem: relatedItem ?? undefined,
      extra: extra ?? undefined,
      isAutoCreate: false,
      Creator: { StaffId: teacher?.id ?? 0, StaffName: teacher?.name ?? '', StaffAvatar },
      isMarkDone: form.openMarkDone ? MarkDone.Open : MarkDone.Close,
    };
  };
}
