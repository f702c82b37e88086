import { useState } from 'react';
import { Module, Operation } from '@/common/bizLog';
import { createTextMerger } from '@/common/mergeTexts';
import { useLeaveScreen } from '@/core/navigation';
import { endsAsBegun, noCacheQueryKeys, useMutation } from '@/core/query';
import { useTeacherQuery } from '@/core/teacher';
import { useTranslate } from '@/i18n';
import { deleteDaycareStage, getKidDaycareList, updateKidDaycare } from '../api';
import { findTooLong, recordTexts } from '../rules/inputs';
import { getStageName } from '../rules/stages';
import type { DaycareModel } from '../types';

const { list, summary, kidStageList } = noCacheQueryKeys.daycare;
const recordKeys = [list, summary, kidStageList].map((node) => node.toKey());

interface NamedRecord {
  model: DaycareModel;
  kidName?: string;
}

/** What the institution reads about a record that is saved or deleted. */
function useLogEntry() {
  const translate = useTranslate();
  return ({ model, kidName = '' }: NamedRecord, operation: string) => ({
    module: Module.daycare,
    operation,
    content: {
      操作: operation,
      園児ID: model.kidId,
      園児名: kidName,
      Stage: translate(getStageName(model.stage)),
      在籍時年度: model.year,
      教育日数: model.schoolDayCount,
      出席: model.attendanceCount,
      欠席: model.absenceCount,
    },
    ...endsAsBegun,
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
      log: (record) => getLogEntry(record, Operation.delete),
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

interface SavedRecord extends NamedRecord {
  /** What of the record was changed here: others write the same one. */
  changes: Partial<DaycareModel>;
  /** What the changes began from. */
  opened: DaycareModel;
  /** Gets texts of two people that are too long together, to be shortened. */
  rebase: (newest: DaycareModel, merged: Partial<DaycareModel>) => void;
}

export function useSaveDaycare() {
  const translate = useTranslate();
  const { data: teacher } = useTeacherQuery();
  const getLogEntry = useLogEntry();
  const [{ mergeChanges, settle }] = useState(createTextMerger);
  return useMutation(
    async ({ model, changes, opened, rebase }: SavedRecord) => {
      const records = await getKidDaycareList(model.kidId);
      const newest = records.find(({ stage }) => stage === model.stage);
      const merged = newest ? mergeChanges(recordTexts, newest, opened, changes) : changes;
      const record = newest ? { ...newest, ...merged, id: model.id } : model;
      const message = findTooLong(translate, record);
      if (message) {
        if (newest) rebase(newest, merged);
        throw new Error(message);
      }
      await updateKidDaycare({
        teacherId: teacher?.id,
        clientDate: new Date().toISOString(),
        ...record,
      });
    },
    {
      log: (record) => getLogEntry(record, record.model.id ? Operation.update : Operation.add),
      refreshes: recordKeys,
      onSuccess: settle,
    },
  );
}
