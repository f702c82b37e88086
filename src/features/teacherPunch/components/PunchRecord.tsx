import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { dateFormat, getWeek, toLocal } from '@/common/dates';
import { useInstitutionColorQuery } from '@/components/calendar';
import { PrevNextDate } from '@/components/pickers/PrevNextDate';
import { getPunchColumns } from '@/components/staffPunches';
import { Table, type TableColumnConfig } from '@/components/Table';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { useToday } from '@/core/hooks';
import { useTeacherPunchSettingQuery } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { getBgColor, getFgColor } from '../dayColors';
import { useTeacherMonthlyPunchList } from '../queries';
import type { MonthlyPunchRow } from '../types';

/** The signed-in teacher's month. */
export function PunchRecord() {
  const { bottom } = useSafeAreaInsets();
  const today = useToday();
  const [month, setMonth] = useState(today);
  const { data: setting, isLoading } = useTeacherPunchSettingQuery();
  const { data: colorSetting } = useInstitutionColorQuery();
  const { data: rows, isFetching, refetch } = useTeacherMonthlyPunchList(month);

  const toLook = ({ date, isHoliday }: MonthlyPunchRow) => ({
    weekday: getWeek(toLocal(date))?.id ?? 0,
    isHoliday,
    colorSetting,
  });
  const renderText =
    (getText: (row: MonthlyPunchRow) => string | null | undefined) =>
    ({ data, style }: { data: MonthlyPunchRow; style: StyleProp<TextStyle> }) => (
      <Text style={[style, { color: getFgColor(toLook(data)) ?? colors.text.primary }]}>
        {getText(data)}
      </Text>
    );
  const columns: TableColumnConfig<MonthlyPunchRow>[] = [
    {
      title: i18nKeys.QK_DATE,
      width: 40,
      bodyCellAlignH: 'center',
      headerCellAlignH: 'center',
      value: renderText(({ date }) => {
        const day = toLocal(date);
        return `${dateFormat(day, 'dd')}(${getWeek(day)?.nameAlias})`;
      }),
    },
    ...getPunchColumns(setting).map(({ action, ...column }) => ({
      ...column,
      value: renderText((row) => row[action]?.punchTime),
    })),
  ];
  return (
    <View style={[styles.screen, { paddingBottom: Math.max(bottom, 10) }]}>
      <PrevNextDate mode="month" onDateChange={setMonth} selectedDate={month} />
      <Table
        columnConfigs={columns}
        dataList={rows}
        getRowStyle={({ data }) => ({ backgroundColor: getBgColor(toLook(data)) })}
        onRefresh={refetch}
        refreshing={isLoading || isFetching}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background.secondary },
});
