/*
 * Builds one row for each kid of the given classes who has not withdrawn, ordered by number within
 * the class. The kid's record of the work year supplies the state and the daycare fields. The
 * state stands beside the row, so that callers can filter or count by it and then pass on the row
 * alone.
 */
import type { DaycareListItem } from '@/features/daycare/types';
import type { NurseryData } from '../../data/index.ts';
import { placeOf } from '../../data/people.ts';
import { findOwn, pick } from '../../records.ts';

interface Institution {
  id: number;
  workYear: number;
}

/**
 * Indexed by isDone: 0 is 'doing', 1 is 'done'. A kid without a record is 'none' instead.
 */
const stateNames = ['doing', 'done'];

/** The kids of the classes with their record of the present year. */
export const createRows = (data: NurseryData, classIds: number[], institution: Institution) =>
  findOwn(data.classes, classIds, institution).flatMap(({ id: classId }) =>
    data.kids
      .filter((kid) => kid.classId === classId && kid.withdrawDate === null)
      .sort((a, b) => a.numberInClass - b.numberInClass)
      .map((kid) => {
        const { kidClass, grade } = placeOf(data, kid);
        // A kid may have several stages in one year, and the highest counts: of 20 and 25, the row
        // shows 25. The filter makes a new array, so sorting leaves the stored order alone.
        const record = data.guidanceRecords
          .filter(({ kidId, year }) => kidId === kid.id && year === institution.workYear)
          .sort((a, b) => b.stage - a.stage)[0];
        return {
          state: record ? (stateNames[record.isDone] ?? '') : 'none',
          row: {
            ...pick(kid, 'id', 'name', 'avatar', 'gender', 'birthday', 'oneDayTo3yearsOld'),
            classId,
            gradeName: grade?.name ?? '',
            className: kidClass?.name ?? '',
            code: kid.numberInClass,
            daycareState: record?.isDone ?? null,
            daycareId: record?.id ?? null,
            daycareStage: record?.stage ?? null,
          } satisfies DaycareListItem,
        };
      }),
  );
