import { QkCloudCategoryPublicType, UNICODE_CODE_POINT } from '@/common/constant';
import { QK_FILE_BOX_COC_NAME_NEW_LINE } from '../constants';
import type { FileBoxCategory } from '../types';

export type Scope = Pick<FileBoxCategory, 'publicType' | 'classList' | 'clubList'>;

/**
 * Who sees the files of a category. Classes of this work year come first, on a line of their own even
 * when there are none; those of other years follow, the newest first.
 */
export function getScope(scope: Scope, workYear: number | undefined, yearWord: string): string {
  const { publicType, classList, clubList } = scope;
  if (publicType !== QkCloudCategoryPublicType.Coc)
    return QkCloudCategoryPublicType.getDescription(publicType) ?? '';

  const entries = [...(classList ?? []), ...(clubList ?? [])];
  const namesOf = (year?: number) =>
    entries
      .filter((entry) => entry.year === year)
      .map(({ name }) => name)
      .join(UNICODE_CODE_POINT.JP_COMMA);
  const otherYears = [...new Set(entries.map(({ year }) => year))]
    .filter((year) => year !== workYear)
    .toSorted((a, b) => b - a);
  return [
    namesOf(workYear),
    ...otherYears.map((year) => `${year}${yearWord}（${namesOf(year)}）`),
  ].join(QK_FILE_BOX_COC_NAME_NEW_LINE);
}
