/*
 * Shows the approved applications of a record as a table whose columns and first sort follow from
 * the group. The sort is part of the request: a press on a heading changes it, and useApplySnaps
 * is asked anew. Until the answer comes, the last rows stay on screen together with the sort they
 * belong to.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApplyRecordSnapStatus, DaycareType } from '@/common/constant';
import { isSame } from '@/common/isSame';
import { Loaded } from '@/components/Loaded';
import {
  Table,
  type TableColumnConfig,
  tableEvenRowBackgroundFn,
  type TableSort,
} from '@/components/Table';
import { Text } from '@/components/Text';
import { i18nKeys } from '@/i18n';
import { ApplySnapShortDate } from '../../components/ApplySnapShortDate';
import { KidNameAndFuriGanaCell } from '../../components/KidNameAndFuriGanaCell';
import { useApplySnaps } from '../../queries';
import type { ApplyGroup, ApplySnapRecord } from '../../types';

type Column = TableColumnConfig<ApplySnapRecord>;

const nameColumn: Column = {
  title: i18nKeys.QK_KID_NAME,
  value: ({ data, style }) => (
    <View style={style}>
      <KidNameAndFuriGanaCell furiGana={data.kidFuriGana} name={data.kidName} />
    </View>
  ),
  width: 120,
};

/**
 * With satisfies instead of a type annotation, sortProperty stays a member that is surely set,
 * which getDefaultSort relies on.
 */
const buildTimeColumn = (title: string, member: 'goSchoolTime' | 'leaveSchoolTime') =>
  ({
    title,
    value: ({ data }) => data[member] || i18nKeys.APPLY_MANAGEMENT_DO_NOT_USE,
    width: 75,
    fixedWidth: true,
    sortProperty: member,
  }) satisfies Column;
const morningColumn = buildTimeColumn(i18nKeys.APPLY_MANAGEMENT_MORNING, 'goSchoolTime');
const afternoonColumn = buildTimeColumn(i18nKeys.APPLY_MANAGEMENT_AFTERNOON, 'leaveSchoolTime');

const snackColumn: Column = {
  title: i18nKeys.APPLY_SNACK,
  value: ({ data }) => (data.snack ? '〇' : 'ー'),
  width: 60,
  fixedWidth: true,
  bodyCellAlignH: 'center',
};
const remarkColumn: Column = {
  title: i18nKeys.APPLY_REMARK,
  value: ({ data }) => data.remark,
  width: 200,
};

/** A day care can be used in the morning, in the afternoon or, on a closed day, from one to the other. */
function getTimeColumns({ daycareType }: ApplyGroup) {
  const type = daycareType ?? 0;
  const isHoliday = type === DaycareType.HolidayDaycare;
  // A holiday gets both columns, whatever the two checks say. Morning stands first, so
  // getDefaultSort picks it when both are there.
  return [
    ...(isHoliday || DaycareType.hasMorningDaycare(type) ? [morningColumn] : []),
    ...(isHoliday || DaycareType.hasAfternoonDaycare(type) ? [afternoonColumn] : []),
  ];
}

/**
 * A group with afternoons only starts with leaveSchoolTime, ascending. Without a time column the
 * result is undefined, and the request carries no headerSort.
 */
function getDefaultSort(group: ApplyGroup): TableSort | undefined {
  const [first] = getTimeColumns(group);
  return first && { property: first.sortProperty, value: 'asc' };
}

interface ApplySnapTableProps {
  recordId: number;
  applyGroup: ApplyGroup;
}

/** Who comes to the day care, and when. */
export function ApplySnapTable({ recordId, applyGroup }: ApplySnapTableProps) {
  // The group is read at the first render only. One with other times needs a new key from the
  // parent, or the sort could name a column that is gone.
  const [sort, setSort] = useState(() => getDefaultSort(applyGroup));
  const query = useApplySnaps(
    { recordId, status: ApplyRecordSnapStatus.Approve, ...(sort && { headerSort: sort }) },
    true,
  );
  // The rows stay in their former order until they have come in the new one.
  const [shown, setShown] = useState({ data: query.data, sort });
  // Setting state while rendering makes React render again at once, and the comparison with
  // shown.data ends the repetition. Missing data is skipped, which keeps the old rows during a
  // load. Data and sort are replaced together, so the heading does not run ahead of the rows.
  if (query.data && query.data !== shown.data) setShown({ data: query.data, sort });

  function sortBy(next: TableSort) {
    // The same sort again would change neither the state nor the request, so the rows are fetched
    // explicitly.
    if (isSame(next, sort)) void query.refetch();
    else setSort(next);
  }
  const { snack, remark } = applyGroup.detail;
  return (
    <Loaded query={{ ...query, data: shown.data }}>
      {({ record, snapList, statisticsDto }) => (
        <View style={styles.page}>
          <View style={styles.head}>
            <ApplySnapShortDate usedDay={record.usedDay} />
            <Text replacements={{ count: statisticsDto?.approveCount ?? 0 }}>
              {i18nKeys.APPLY_SNAP_STATISTIC_STR}
            </Text>
          </View>
          <Table
            columnConfigs={[
              nameColumn,
              ...getTimeColumns(applyGroup),
              ...(snack ? [snackColumn] : []),
              ...(remark ? [remarkColumn] : []),
            ]}
            dataList={snapList}
            getRowStyle={tableEvenRowBackgroundFn}
            isSuccess
            onRefresh={query.refetch}
            onSortChange={sortBy}
            refreshing={query.isFetching}
            sort={shown.sort}
          />
        </View>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 16,
    paddingTop: 8,
    paddingHorizontal: 16,
  },
});
