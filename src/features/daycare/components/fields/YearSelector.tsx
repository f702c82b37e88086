import { useInstitutionYear } from '@/core/teacher';
import { i18nKeys, useTranslate } from '@/i18n';
import { ChoiceRow } from '../ChoiceRow';

interface YearSelectorProps {
  year: number;
  onChangeYear: (year: number) => void;
}

/** How far back a record may lie. */
const YEARS_BACK = 6;

/** Moves the record to another year; nothing else of it changes. */
export function YearSelector({ year, onChangeYear }: YearSelectorProps) {
  const translate = useTranslate();
  const { workYear, maxYear } = useInstitutionYear();
  const firstYear = (workYear ?? 0) - YEARS_BACK;
  const yearList =
    workYear && maxYear
      ? Array.from({ length: maxYear - firstYear + 1 }, (_, index) => firstYear + index)
      : [];
  return (
    <ChoiceRow
      label={i18nKeys.DAYCARE_DETAIL_TITLE_YEAR}
      onChange={onChangeYear}
      options={yearList.map((value) => ({
        value,
        label: `${value}${translate(i18nKeys.DAYCARE_STAGE_YEAR_LABEL)}`,
        testID: String(value),
      }))}
      value={year}
    />
  );
}
