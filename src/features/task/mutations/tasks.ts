import { AzureStorageModule } from '@/common/blobs';
import { isStoredSince } from '@/common/dates';
import { isSame } from '@/common/isSame';
import { useLeaveScreen } from '@/core/navigation';
import { PAGE_SIZE, useMutation, useSendOnce } from '@/core/query';
import { appendLeaveActionHistory, LeaveAction } from '@/core/records/leave';
import { useTeacherListQuery } from '@/core/records/staff';
import { getActorName, useTeacherQuery } from '@/core/teacher';
import { type TaskAttachment, useMixinAttachments } from '@/features/attachments';
import { add, deleteTask, edit, getList, sendTaskMail } from '../api';
import { getShownTasks, listKeys, useSetTaskQueryData } from '../cache';
import { toDeleteEntry, toUpsertEntry } from '../operationLog';
import { getEntry } from '../taskState';
import {
  type RelatedItemSource,
  type TaskCreateBody,
  type TaskEditBody,
  type TaskRecord,
  TaskType,
} from '../types';

/** What else a saved task brings about; the task itself is there without it. */
const ignore = () => undefined;

interface TaskDraft {
  /** Without its attachments, which are settled first. */
  task: TaskCreateBody | TaskEditBody;
  attachments: readonly TaskAttachment[];
  isMailSent: boolean;
}

const isNew = (task: TaskCreateBody | TaskEditBody): task is TaskCreateBody => !task._id;

const toContent = ({
  Content,
  TargetByStaff,
  Attachments,
  isTop,
}: Pick<TaskEditBody, 'Content' | 'TargetByStaff' | 'Attachments' | 'isTop'>) => ({
  Content,
  files: Attachments.map(({ FileName }) => FileName),
  isTop: Boolean(isTop),
  staff: TargetByStaff.map(({ StaffId }) => StaffId).toSorted((a, b) => a - b),
});

/** Sends a new task once; what is corrected after it has arrived changes the one that is there. */
const useSendTaskOnce = () =>
  useSendOnce<TaskCreateBody, TaskRecord>({
    async find({ sent, since, known }) {
      const tasks = await getList({ taskType: TaskType.Out, page: 0, limit: PAGE_SIZE.task });
      return tasks.find(
        (task) =>
          !known.includes(task._id) &&
          isStoredSince(task.Created, since) &&
          isSame(toContent(task), toContent(sent)),
      );
    },
    getKnown: () => getShownTasks().map(({ _id }) => _id),
    correct: (
      { _id },
      { Content, teacherTeams, TargetByStaff, Attachments, isTop, topExpiredDate },
    ) => edit({ _id, Content, teacherTeams, TargetByStaff, Attachments, isTop, topExpiredDate }),
  });

/** Shows an edited task at once, wherever it is in sight; who has read it stays known. */
function useShowEdited() {
  const setTaskQueryData = useSetTaskQueryData();
  return ({ _id = '', TargetByStaff, ...changes }: TaskEditBody) =>
    setTaskQueryData({
      taskIds: [_id],
      updater: (task) =>
        void Object.assign(task, changes, {
          TargetByStaff: TargetByStaff.map(
            (target) => getEntry(task.TargetByStaff, target.StaffId) ?? target,
          ),
        }),
    });
}

export function useSaveTask(fromRelatedInfo?: RelatedItemSource) {
  const { leaveTwoScreens, leaveFor } = useLeaveScreen();
  const { data: teacher } = useTeacherQuery();
  const { data: staff = [] } = useTeacherListQuery();
  const showEdited = useShowEdited();
  const sendOnce = useSendTaskOnce();
  const { syncAndCopyAttachments } = useMixinAttachments({ module: AzureStorageModule.task });

  function sendMail({ TargetByStaff, Content }: TaskEditBody) {
    const ids = new Set(TargetByStaff.map(({ StaffId }) => StaffId));
    const staffEmail = staff.filter(({ id }) => ids.has(id)).map(({ email }) => email);
    sendTaskMail({ staffEmail, content: Content }).catch(ignore);
  }

  function tellLeave() {
    const leaveId = fromRelatedInfo?.['leave-detail']?.leaveId;
    if (!leaveId) return;
    const name = getActorName(teacher);
    appendLeaveActionHistory(leaveId, name, LeaveAction.CreatedTask).catch(ignore);
  }

  return useMutation(
    async ({ task, attachments }: TaskDraft) => {
      const body = { ...task, Attachments: await syncAndCopyAttachments(attachments) };
      if (isNew(body)) await sendOnce(body, () => add(body));
      else await edit(body);
      return body;
    },
    {
      refreshes: listKeys,
      log: ({ task, isMailSent }) => toUpsertEntry(task, isMailSent),
      onSuccess(body, { isMailSent }) {
        if (isMailSent) sendMail(body);
        if (isNew(body)) {
          tellLeave();
          leaveFor('rootTabs', { screen: 'task' });
        } else {
          showEdited(body);
          leaveTwoScreens();
        }
      },
    },
  );
}

export function useDeleteTask(taskId = '') {
  const { leaveTwoScreens } = useLeaveScreen();
  return useMutation((_task?: TaskRecord) => deleteTask(taskId), {
    refreshes: listKeys,
    log: (task) => toDeleteEntry(taskId, task),
    onSuccess: leaveTwoScreens,
  });
}
