import { noCacheQueryKeys, useQuery } from '@/core/query';
import { getTeacherShiftPreferenceList, getTeacherShiftPreferenceOptionList } from './api';
import { normalizeMonth, normalizeOption } from './normalize';
import type { ShiftPreferenceOption, YearMonth } from './types';

const keys = noCacheQueryKeys.teacherShiftPreference;

export const usePreferenceQuery = ({ year, month }: YearMonth) =>
  useQuery(keys.getTeacherPreferenceList.toKeyWithArgs(year, month), async () =>
    normalizeMonth(await getTeacherShiftPreferenceList(year, month)),
  );

const noOptions: ShiftPreferenceOption[] = [];

export function useTeacherOptionQuery() {
  const { data = noOptions, isFetching } = useQuery(
    keys.getTeacherPreferenceOptionList.toKey(),
    async () => (await getTeacherShiftPreferenceOptionList()).map(normalizeOption),
  );
  return { teacherOptionList: data, isFetching };
}
