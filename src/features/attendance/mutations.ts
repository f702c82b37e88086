import { logBizStart, Module, Operation } from '@/common/bizLog';
import { UNICODE_CODE_POINT } from '@/common/constant';
import { useConfirm } from '@/components/alerts';
import { endsAsBegun, noCacheQueryKeys, useMutation } from '@/core/query';
import { getStates, type KidAttendance, type KidStates } from '@/core/records/classRecords';
import { i18nKeys, useTranslate } from '@/i18n';
import { batchUpdateKidAttendList, syncFromLeave } from './api';
import { getAttendUpsertContent } from './kidAttend';
import { showStates } from './queries';
import type { AttendChange } from './types';

/** How the service tells these changes from those that follow from leave contacts. */
const UPDATE_FROM = 'attendance';

const getNames = (kids: readonly { name: string }[]) =>
  kids.map(({ name }) => name).join(UNICODE_CODE_POINT.JP_COMMA);

interface Day {
  classId: number;
  /** "yyyy-MM-dd" */
  day: string;
}
/** Also those of other classes: what was asked for before the change must not be shown after it. */
const listsOf = ({ day: date }: Day) => [noCacheQueryKeys.attendance.list.toKeyWithArgs({ date })];

/** Writes the states of the kids for a day. A state that is not a number takes the kid's record away. */
export function useUpsertAttend(place: Day, onSaved: (states: KidStates) => void) {
  const { day } = place;
  const { mutate, isLoading } = useMutation(
    (kids: readonly KidAttendance[]) => {
      const changes = kids.map(({ id, attendState }): AttendChange => {
        return { kidId: id, day, attendState: attendState ?? NaN };
      });
      const isState = ({ attendState }: AttendChange) => Number.isInteger(attendState);
      return batchUpdateKidAttendList(
        changes.filter((change) => !isState(change)),
        changes.filter(isState),
        UPDATE_FROM,
      );
    },
    {
      log: (kids) => ({
        module: Module.recordstatistic,
        operation: Operation.update,
        content: getAttendUpsertContent(Operation.update, day, getNames(kids)),
        outcome: endsAsBegun,
      }),
      refreshes: listsOf(place),
      onSuccess(_, kids) {
        const states = getStates(kids);
        showStates(day, states);
        onSaved(states);
      },
    },
  );
  return { upsertAttend: mutate, upsertLoading: isLoading };
}

/** Asks, then fills the day from the kids' leave contacts. The operation log tells of the question, too. */
export function useSyncAttend(place: Day) {
  const { classId, day } = place;
  const translate = useTranslate();
  const confirm = useConfirm(i18nKeys.ATTENDANCE_STATE_SYNC, i18nKeys.ATTENDANCE_SYNC_CONFIRM_TEXT);
  const { mutate, isLoading } = useMutation(
    async ({ kidIds, endLog }: { kidIds: number[]; endLog: () => unknown }) => {
      await syncFromLeave(classId, {
        kidIds,
        startDate: day,
        endDate: day,
        autoFill: true,
        updateFromFunc: UPDATE_FROM,
      });
      void endLog();
    },
    { refreshes: listsOf(place) },
  );

  function syncAttend(kids: readonly KidAttendance[]) {
    const operation = translate(i18nKeys.ATTENDANCE_STATE_SYNC);
    const content = getAttendUpsertContent(operation, day, getNames(kids));
    const endLog = logBizStart(Module.recordstatistic, Operation.update, content);
    confirm(() => mutate({ kidIds: kids.map(({ id }) => id), endLog }));
  }
  return { syncAttend, syncLoading: isLoading };
}
