import { logBizStart, Module, Operation } from '@/common/bizLog';
import { dateFormat, getDateEnd, getDateStart } from '@/common/dates';
import { useAlert, useConfirm } from '@/components/alerts';
import { parseErrorMessage, useAlertError } from '@/core/errors';
import { useLeaveScreen } from '@/core/navigation';
import { noCacheQueryKeys, useMutation, useQueryClient } from '@/core/query';
import {
  addClassRecord,
  type ClassRecord,
  delClassRecord,
  isRepeat,
  updateClassRecord,
  updateConfirmInfo,
} from '@/core/records/classRecords';
import { useTeacherQuery } from '@/core/teacher';
import { i18nKeys, useTranslate } from '@/i18n';
import { getKidsToSend } from './kidStates';
import { type RecordChange, stampConfirmation, stampUpdate } from './stamps';

const listKey = noCacheQueryKeys.record.list.toKey();

/** What the institution reads about a change of a record. */
const getRecordLogContent = (operation: string, { recordDate, className }: ClassRecord) => ({
  操作: operation,
  対象日: dateFormat(recordDate, 'yyyy/MM/dd'),
  クラス: className,
});

const getLogEntry = (operation: string, record: ClassRecord) => ({
  module: Module.record,
  operation,
  content: getRecordLogContent(operation, record),
  // A success ends the entry as it began.
  resultLabel: null,
});

const DUPLICATE_RECORD_MESSAGE = 'DUPLICATE_RECORD';

const SAVE_RECORD_ERROR_MESSAGE_KEY_MAP = {
  NO_VALID_CLASS: i18nKeys.CLASS_RECORD_CREATE_NO_VALID_CLASS,
  NO_YEAR_MATCH: i18nKeys.CLASS_RECORD_CREATE_JPYEAR_CLASS_NO_MATCH,
  NO_TEACHER: i18nKeys.CLASS_RECORD_CREATE_NO_TEACHER_OR_KID,
  NO_KID: i18nKeys.CLASS_RECORD_CREATE_NO_TEACHER_OR_KID,
};

type NewRecord = Pick<RecordChange, 'record' | 'initRecord'>;

async function saveNew({ record, initRecord }: NewRecord) {
  const { classId, recordDate, kidAttendDetails } = record;
  const found = await isRepeat({
    classId,
    recordDate,
    startDate: getDateStart(recordDate).toISOString(),
    endDate: getDateEnd(recordDate).toISOString(),
  });
  if (found.isRepeat) throw new Error(DUPLICATE_RECORD_MESSAGE);
  await addClassRecord({
    ...record,
    kidAttendDetails: getKidsToSend(kidAttendDetails ?? [], initRecord.kidAttendDetails ?? []),
  });
}

/** Writes the record of a class and day, unless somebody else has done so meanwhile. */
export function useSaveRecord() {
  const translate = useTranslate();
  const alert = useAlert();
  const alertError = useAlertError();
  const { leaveScreen } = useLeaveScreen();

  const alertRecordRepeat = ({ className, recordDate }: ClassRecord) =>
    alert({
      message: translate(i18nKeys.CLASS_RECORD_ADD_REPEAT_ALERT)
        .replace('%1', () => className)
        .replace('%2', dateFormat(recordDate, 'yyyy/M/d')),
    });
  const { mutate: saveRecord, isLoading: isSaving } = useMutation(
    saveNew,
    {
      isSingle: true,
      log: ({ record }) => getLogEntry(Operation.add, record),
      refreshes: [listKey],
      onSuccess: leaveScreen,
      onError(error, { record }) {
        if (parseErrorMessage(error) === DUPLICATE_RECORD_MESSAGE) alertRecordRepeat(record);
        else alertError({ error, errorMessageKeyMap: SAVE_RECORD_ERROR_MESSAGE_KEY_MAP });
      },
    },
    false,
  );
  return { saveRecord, isSaving };
}

function useAlertRecordError() {
  const alertError = useAlertError();
  return (error: Error) =>
    alertError({
      title: i18nKeys.CLASS_RECORD_TITLE,
      error,
      defaultErrorMessage: i18nKeys.QK_OPERATION_ERROR,
    });
}

export function useUpdateRecord() {
  const { leaveScreen } = useLeaveScreen();
  const { mutate: updateRecord, isLoading: isUpdating } = useMutation(
    (change: RecordChange) => updateClassRecord(stampUpdate(change)),
    {
      isSingle: true,
      log: ({ record }) => getLogEntry(Operation.update, record),
      refreshes: [noCacheQueryKeys.record.detail.toKey(), listKey],
      onSuccess: leaveScreen,
      onError: useAlertRecordError(),
    },
    false,
  );
  return { updateRecord, isUpdating };
}

/** Deletes a record after a question. The operation log tells of the question, too. */
export function useDeleteRecord() {
  const { leaveScreen } = useLeaveScreen();
  const confirm = useConfirm(i18nKeys.QK_DELETE, i18nKeys.CLASS_RECORD_DELETE_CONFIRM);
  const { mutate, isLoading } = useMutation(
    delClassRecord,
    {
      isSingle: true,
      refreshes: [listKey],
      onError: useAlertRecordError(),
    },
    false,
  );
  return {
    isDeleting: isLoading,
    deleteRecord(record: ClassRecord) {
      const content = getRecordLogContent(Operation.delete, record);
      const endLog = logBizStart(Module.record, Operation.delete, content);
      confirm(() =>
        mutate(record.id ?? 0, {
          onSuccess() {
            void endLog();
            leaveScreen();
          },
        }),
      );
    },
  };
}

/** Approves a record, or takes that back; the lists show it without asking again. */
export function useConfirmRecord() {
  const client = useQueryClient();
  const { data: teacher } = useTeacherQuery();
  const { mutate, isLoading, variables } = useMutation(
    async ({ recordId, isConfirmed }: { recordId: number; isConfirmed: boolean }) => {
      const info = stampConfirmation(isConfirmed ? teacher : undefined);
      await updateConfirmInfo(recordId, info);
      client.setQueriesData<ClassRecord[]>({ queryKey: listKey }, (records) =>
        records?.map((record) =>
          record.id === recordId ? { ...record, ...info, isConfirmed } : record,
        ),
      );
    },
    {},
    false,
  );
  return (recordId: number, wasConfirmed: boolean) => {
    const isOnItsWay = isLoading && variables?.recordId === recordId;
    if (teacher && !isOnItsWay) mutate({ recordId, isConfirmed: !wasConfirmed });
  };
}
