import { useState } from 'react';
import { logBizStart, Module, Operation } from '@/common/bizLog';
import { useAlert } from '@/components/alerts';
import { useLeaveScreen } from '@/core/navigation';
import { noCacheQueryKeys, useMutation, useQueryClient } from '@/core/query';
import { useTeacherQuery } from '@/core/teacher';
import { useTranslate } from '@/i18n';
import { deleteDaycareStage, updateKidDaycare } from '../api';
import { findTooLong } from '../inputs';
import { getDaycareLogContent } from '../operationLog';
import { getStageName } from '../stages';
import type { DaycareModel } from '../types';

const { list, summary, kidStageList } = noCacheQueryKeys.daycare;
const recordKeys = [list, summary, kidStageList].map((node) => node.toKey());

interface NamedRecord {
  model: DaycareModel;
  kidName?: string;
}

function useLogEntry() {
  const translate = useTranslate();
  return ({ model, kidName }: NamedRecord, operation: string) => ({
    module: Module.daycare,
    operation,
    content: getDaycareLogContent({
      operationType: operation,
      kidId: model.kidId,
      kidName,
      stageName: translate(getStageName(model.stage)),
      year: model.year,
      schoolDays: model.schoolDayCount,
      attendanceDays: model.attendanceCount,
      absenceDays: model.absenceCount,
    }),
  });
}

/** Deletes a record after two questions. */
export function useDaycareDelete() {
  const { leaveScreen } = useLeaveScreen();
  const getLogEntry = useLogEntry();
  const [showDeleteAlert, setShowDeleteAlert] = useState(false);
  const [showDeleteConfirm, setShowDeleteConfirm] = useState(false);
  const { mutate, isLoading } = useMutation(
    ({ model }: NamedRecord) => deleteDaycareStage(model.kidId, model.year, model.stage),
    {
      isSingle: true,
      log: (record) => ({ ...getLogEntry(record, Operation.delete), resultLabel: null }),
      refreshes: recordKeys,
      onSuccess: leaveScreen,
    },
  );
  return {
    showDeleteAlert,
    setShowDeleteAlert,
    showDeleteConfirm,
    setShowDeleteConfirm,
    deleteConfirm() {
      setShowDeleteAlert(false);
      setShowDeleteConfirm(true);
    },
    deleteDaycare(record: NamedRecord) {
      setShowDeleteConfirm(false);
      mutate(record);
    },
    isDeleting: isLoading,
  };
}

/** Gives whether the record has been saved; the user has then been told why not. */
export function useSaveDaycare() {
  const translate = useTranslate();
  const alert = useAlert();
  const { data: teacher } = useTeacherQuery();
  const getLogEntry = useLogEntry();
  return useMutation(
    async (record: NamedRecord) => {
      const { model } = record;
      const entry = getLogEntry(record, model.id ? Operation.update : Operation.add);
      const endLog = logBizStart(entry.module, entry.operation, entry.content);
      if (!teacher) return false;
      const message = findTooLong(translate, model);
      if (message) {
        alert({ message });
        return false;
      }
      await updateKidDaycare({
        ...model,
        teacherId: model.teacherId ?? teacher.id,
        clientDate: model.clientDate ?? new Date().toISOString(),
      });
      void endLog();
      return true;
    },
    { isSingle: true },
  );
}

/** Lets the screens behind the editor read again what it may have changed. */
export function useClearQuery() {
  const client = useQueryClient();
  return () => {
    for (const queryKey of recordKeys) void client.invalidateQueries({ queryKey });
  };
}
