import { Module, Operation } from '@/common/bizLog';
import { useAlert } from '@/components/alerts';
import { isRefusal } from '@/core/http';
import { useLeaveScreen } from '@/core/navigation';
import { noCacheQueryKeys, queryKeys, useMutation, useQueryClient } from '@/core/query';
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
import { useTeacherQuery } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { runLogged, startLog } from './operationLog';

/** What shows leave contacts, or follows from them. */
const staleKeys = [
  queryKeys.unhandleDataCount.home,
  noCacheQueryKeys.leave.ztLeaveFlag,
  noCacheQueryKeys.leave.leaveListNotPaging,
  noCacheQueryKeys.bus.byBusKidList,
  noCacheQueryKeys.health.record.list,
].map((node) => node.toKey());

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
  return teacher && (teacher.officialName || teacher.name || '');
}

/** Confirms one leave contact, and tells how it went. */
export function useAgree(leave: LeaveRecord) {
  const alert = useAlert();
  const invalidateLeave = useInvalidateLeave();
  const tell = (message?: string) => alert({ title: i18nKeys.QK_LEAVE, message });
  return useMutation(
    (teacherName: string) =>
      runLogged(startLog(Operation.update, '確認', leave), () => agree(leave.id, teacherName)),
    {
      isSingle: true,
      onSuccess(reply) {
        invalidateLeave();
        tell(isRefusal(reply) ? reply.msgKey : i18nKeys.QK_OPERATION_SUCCESS);
      },
      onError: () => tell(i18nKeys.QK_SERVER_ERROR),
    },
    false,
  );
}

/** Confirms every leave contact of the kids that waits. */
export function useAgreeAll(kids: readonly CocKid[]) {
  const alert = useAlert();
  const invalidateLeave = useInvalidateLeave();
  const { leaveScreen } = useLeaveScreen();
  const teacherName = useActorName() ?? '';
  return useMutation(() => batchAgree({ kidIds: kids.map(({ id }) => id), teacherName }), {
    isSingle: true,
    log: () => ({
      module: Module.leave,
      operation: Operation.update,
      content: { 操作: '一括確認', 園児: kids.map(({ name }) => name).join('、') },
    }),
    onSuccess() {
      invalidateLeave();
      alert({ title: i18nKeys.QK_LEAVE, message: i18nKeys.QK_OPERATION_SUCCESS });
      leaveScreen();
    },
  });
}

/** Saves a new leave contact or a changed one; after a refusal the form stays as it is. */
export function useSaveLeave() {
  const alert = useAlert();
  const invalidateLeave = useInvalidateLeave();
  const { leaveScreen } = useLeaveScreen();
  return useMutation(
    (body: LeaveSaveBody) =>
      body.id === undefined
        ? runLogged(startLog(Operation.add, '欠席連絡登録', body), () => add(body))
        : runLogged(startLog(Operation.update, '編集', body), () => update(body)),
    {
      isSingle: true,
      onSuccess(reply) {
        if (isRefusal(reply)) {
          alert({ title: i18nKeys.QK_LEAVE, message: reply.msgKey });
          return;
        }
        invalidateLeave();
        leaveScreen();
      },
    },
  );
}

export function useDeleteLeave() {
  const invalidateLeave = useInvalidateLeave();
  const { leaveScreen } = useLeaveScreen();
  return useMutation(
    async (leave: LeaveRecord) => {
      const endLog = startLog(Operation.delete, '削除', leave);
      await deleteLeave(leave.id);
      void endLog({ 結果: '成功' });
    },
    {
      isSingle: true,
      onSuccess() {
        invalidateLeave();
        leaveScreen();
      },
    },
  );
}
