import { logBizStart, Module, Operation } from '@/common/bizLog';
import { UNICODE_CODE_POINT } from '@/common/constant';
import { useConfirm } from '@/components/alerts';
import { useMutation } from '@/core/query';
import type { KidAttendance } from '@/core/records/classRecords';
import { i18nKeys, useTranslate } from '@/i18n';
import { batchUpdateKidAttendList, syncFromLeave } from './api';
import { getAttendUpsertContent } from './kidAttend';
import type { AttendChange } from './types';
import type { EditedKid } from './useAttendEdit';

/** How the service tells these changes from those that follow from leave contacts. */
const UPDATE_FROM = 'attendance';

const getNames = (kids: readonly { name: string }[]) =>
  kids.map(({ name }) => name).join(UNICODE_CODE_POINT.JP_COMMA);

function save(day: string, kids: readonly EditedKid[]) {
  const changes = kids.map(({ id, attendState }): AttendChange => {
    return { kidId: id, day, attendState: attendState ?? NaN };
  });
  const isState = ({ attendState }: AttendChange) => Number.isInteger(attendState);
  return batchUpdateKidAttendList(
    changes.filter((change) => !isState(change)),
    changes.filter(isState),
    UPDATE_FROM,
  );
}

/** Writes the states of the kids for a day, "yyyy-MM-dd". */
export function useUpsertAttend({ day }: { day: string }) {
  const { mutate, isLoading } = useMutation((kids: readonly EditedKid[]) => save(day, kids), {
    log: (kids) => ({
      module: Module.recordstatistic,
      operation: Operation.update,
      content: getAttendUpsertContent(Operation.update, day, getNames(kids)),
      resultLabel: null,
    }),
    isSingle: true,
  });
  return { upsertAttend: mutate, upsertLoading: isLoading };
}

interface Sync {
  kidAttendList: readonly KidAttendance[];
  onCallback: () => void;
}

/** Asks, then fills the day from the kids' leave contacts. */
export function useSyncAttend({ classId, day }: { classId: number; day: string }) {
  const translate = useTranslate();
  const confirm = useConfirm(i18nKeys.ATTENDANCE_STATE_SYNC, i18nKeys.ATTENDANCE_SYNC_CONFIRM_TEXT);
  const { mutate, isLoading } = useMutation(
    (kidIds: number[]) => {
      const days = { startDate: day, endDate: day };
      return syncFromLeave(classId, {
        kidIds,
        ...days,
        autoFill: true,
        updateFromFunc: UPDATE_FROM,
      });
    },
    { isSingle: true },
  );

  function syncAttend({ kidAttendList, onCallback }: Sync) {
    const endLog = logBizStart(
      Module.recordstatistic,
      Operation.update,
      getAttendUpsertContent(
        translate(i18nKeys.ATTENDANCE_STATE_SYNC),
        day,
        getNames(kidAttendList),
      ),
    );
    confirm(() =>
      mutate(
        kidAttendList.map(({ id }) => id),
        {
          onSuccess() {
            void endLog();
            onCallback();
          },
        },
      ),
    );
  }
  return { syncAttend, syncLoading: isLoading };
}
