import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import {
  QkCloudCategoryPublicType,
  QkCloudCategoryStatus,
  UNICODE_CODE_POINT,
} from '@/common/constant';
import { getDateStrForUI } from '@/common/dates';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useInstitutionYear } from '@/core/teacher';
import { i18nKeys, useTranslate } from '@/i18n';
import { QK_FILE_BOX_COC_NAME_NEW_LINE } from './constants';
import type { FileBoxCategory } from './types';

interface CategoryStatusProps {
  status?: QkCloudCategoryStatus | null;
}

/** Whether guardians see the files of a category now. */
export const CategoryStatus = ({ status }: CategoryStatusProps) => (
  <View style={[styles.badge, { backgroundColor: QkCloudCategoryStatus.getColor(status) }]}>
    <Text style={styles.status}>{QkCloudCategoryStatus.getDescription(status)}</Text>
  </View>
);

interface CategoryTextProps {
  hidePrefix?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

type PublicPeriodProps = CategoryTextProps &
  Pick<FileBoxCategory, 'publicStartTime' | 'publicEndTime'>;

export function PublicPeriod({
  publicStartTime,
  publicEndTime,
  hidePrefix = false,
  containerStyle,
  textStyle,
}: PublicPeriodProps) {
  const translate = useTranslate();
  const write = (time?: string | null) =>
    time
      ? getDateStrForUI(new Date(time))
      : translate(i18nKeys.QK_FILE_BOX_CATEGORY_STATUS_PUBLIC_NO_END);
  const prefix = `${translate(i18nKeys.QK_FILE_BOX_CATEGORY_STATUS_PUBLIC_PERIOD)}：`;
  return (
    <View style={containerStyle}>
      <Text numberOfLines={1} prefix={hidePrefix ? '' : prefix} style={textStyle}>
        {`${write(publicStartTime)}～${write(publicEndTime)}`}
      </Text>
    </View>
  );
}

type Scope = Pick<FileBoxCategory, 'publicType' | 'classList' | 'clubList'>;

/**
 * Who sees the files of a category. Classes of this work year come first, on a line of their own even
 * when there are none; those of other years follow, the newest first.
 */
function getScope(scope: Scope, workYear: number | undefined, yearWord: string): string {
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

interface PublicScopeProps extends CategoryTextProps, Scope {
  isEllipsis?: boolean;
}

export function PublicScope({
  hidePrefix = false,
  isEllipsis = true,
  containerStyle,
  textStyle,
  ...scope
}: PublicScopeProps) {
  const translate = useTranslate();
  const { workYear } = useInstitutionYear();
  const prefix = `${translate(i18nKeys.QK_FILE_BOX_CATEGORY_STATUS_PUBLIC_SCOPE)}：`;
  return (
    <View style={containerStyle}>
      <Text
        numberOfLines={isEllipsis ? 1 : undefined}
        prefix={hidePrefix ? '' : prefix}
        style={textStyle}
      >
        {getScope(scope, workYear, translate(i18nKeys.QK_WORK_YEAR))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 8 },
  status: { color: colors.text.inverse, fontSize: font.size.xs, fontWeight: font.weight.bold },
});
