import { Module, Operation } from '@/common/bizLog';
import { useAlert } from '@/components/alerts';
import { Refusal } from '@/core/http';
import { useLeaveScreen } from '@/core/navigation';
import { useMutation, useQueryClient } from '@/core/query';
import type { CocKid } from '@/core/records/classes';
import {
  add,
  agree,
  batchAgree,
  deleteLeave,
  type LeaveRecord,
  type LeaveSaveBody,
  update,
} from '@/core/records/leave';
import { getActorName, useTeacherQuery } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { toLogEntry } from './operationLog';
import { staleKeys } from './queries';

/** Loads again whatever follows from leave contacts, as far as it is in sight. */
export function useInvalidateLeave() {
  const client = useQueryClient();
  return () => {
    for (const queryKey of staleKeys) void client.invalidateQueries({ queryKey });
  };
}

/** The name under which the teacher acts. */
export function useActorName() {
  const { data: teacher } = useTeacherQuery();
  return teacher && getActorName(teacher);
}

const title = i18nKeys.QK_LEAVE;

/** Confirms one leave contact, and tells how it went. */
export function useAgree(leave: LeaveRecord) {
  const alert = useAlert();
  return useMutation((teacherName: string) => agree(leave.id, teacherName), {
    title,
    refreshes: staleKeys,
    log: () => toLogEntry(Operation.update, '確認', leave),
    onSuccess: () => alert({ title, message: i18nKeys.QK_OPERATION_SUCCESS }),
  });
}

/** Confirms every leave contact of the kids that waits. */
export function useAgreeAll(kids: readonly CocKid[]) {
  const alert = useAlert();
  const { leaveScreen } = useLeaveScreen();
  const teacherName = useActorName() ?? '';
  return useMutation(() => batchAgree({ kidIds: kids.map(({ id }) => id), teacherName }), {
    refreshes: staleKeys,
    log: () => ({
      module: Module.leave,
      operation: Operation.update,
      content: { 操作: '一括確認', 園児: kids.map(({ name }) => name).join('、') },
    }),
    onSuccess() {
      alert({ title, message: i18nKeys.QK_OPERATION_SUCCESS });
      leaveScreen();
    },
  });
}

/** Saves a new leave contact or a changed one. */
export function useSaveLeave() {
  const { leaveScreen } = useLeaveScreen();
  return useMutation((body: LeaveSaveBody) => (body.id === undefined ? add(body) : update(body)), {
    title,
    refreshes: staleKeys,
    log: (body) =>
      body.id === undefined
        ? toLogEntry(Operation.add, '欠席連絡登録', body)
        : toLogEntry(Operation.update, '編集', body),
    onSuccess: leaveScreen,
  });
}

export function useDeleteLeave() {
  const { leaveScreen } = useLeaveScreen();
  return useMutation((leave: LeaveRecord) => deleteLeave(leave.id), {
    title,
    refreshes: staleKeys,
    log: (leave) => toLogEntry(Operation.delete, '削除', leave),
    onSuccess: leaveScreen,
    onFailureRead(error) {
      if (error instanceof Refusal && error.msgKey === 'LEAVE_NOT_FOUND') leaveScreen();
    },
  });
}
