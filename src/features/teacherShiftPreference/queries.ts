import { noCacheQueryKeys, useQuery } from '@/core/query';
import { getTeacherShiftPreferenceList, getTeacherShiftPreferenceOptionList } from './api';
import { normalizeMonth, normalizeOption } from './normalize';
import type { YearMonth } from './types';

const keys = noCacheQueryKeys.teacherShiftPreference;

export const getMonth = async ({ year, month }: YearMonth) =>
  normalizeMonth(await getTeacherShiftPreferenceList(year, month));

export const usePreferenceQuery = ({ year, month }: YearMonth) =>
  useQuery(keys.getTeacherPreferenceList.toKeyWithArgs(year, month), () =>
    getMonth({ year, month }),
  );

/** The teacher's blocks for a whole month. */
export const useTeacherOptionQuery = () =>
  useQuery(keys.getTeacherPreferenceOptionList.toKey(), async () =>
    (await getTeacherShiftPreferenceOptionList()).map(normalizeOption),
  );
