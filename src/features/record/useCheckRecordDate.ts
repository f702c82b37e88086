import { getDateEnd, getFiscalYear } from '@/common/dates';
import { useToday } from '@/core/hooks';
import { useInstitutionYear } from '@/core/teacher';

/** Records are written in the work year of the institution, and not ahead. */
export function useCheckRecordDate(selectedDate: Date) {
  const today = useToday();
  const { workYear } = useInstitutionYear();
  return {
    isFuture: selectedDate > getDateEnd(today),
    selectedDateInWorkYear: getFiscalYear(selectedDate) === workYear,
  };
}
