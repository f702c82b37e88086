import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TeacherApplyAdmitStatus } from '@/common/constant';
import { getDateStr, getFirstAndLastMonthDay } from '@/common/dates';
import { ListButton } from '@/components/Button';
import { EmptyList } from '@/components/EmptyList';
import { PrevNextDate } from '@/components/pickers/PrevNextDate';
import { colors } from '@/components/tokens';
import { useToday } from '@/core/hooks';
import {
  useNewerLeaveTypes,
  useTeacherApplySettingListExQuery,
} from '@/core/records/staffApplications';
import { useSelector } from '@/core/store';
import { useTeacherPunchSettingQuery } from '@/core/teacher';
import { DayList } from '@/features/teacherAttendance';
import { i18nKeys } from '@/i18n';
import { useRefreshBadge, useTeacherApplyList } from '../queries';
import { CapsuleFilter } from './CapsuleFilter';
import { AdmitCard } from './list/AdmitCard';
import { useActionOverlay } from './useActionOverlay';

function getMonth(date: Date) {
  const { firstDay, lastDay } = getFirstAndLastMonthDay(date);
  return { targetStartDate: getDateStr(firstDay), targetEndDate: getDateStr(lastDay) };
}

/** The applications of one state; those that wait are listed whatever their month. */
export function TabScreen({ applyStatus }: { applyStatus: TeacherApplyAdmitStatus }) {
  const isPending = applyStatus === TeacherApplyAdmitStatus.Pending;
  const [date, setDate] = useState(useToday());
  const applyTypes = useSelector((state) => state.teacherApplyManageCapsule.selected);
  const settings = useTeacherApplySettingListExQuery();
  const works = useTeacherPunchSettingQuery();
  const isWaiting = settings.isFetching || works.isFetching;
  const query = useTeacherApplyList(!isWaiting, {
    admitStatus: applyStatus,
    applyTypes,
    ...(!isPending && getMonth(date)),
  });
  useNewerLeaveTypes(query.data);
  const refreshBadge = useRefreshBadge();
  const { open, overlay } = useActionOverlay();
  const due = query.data?.filter(({ canAdmit }) => canAdmit) ?? [];

  function refresh() {
    if (isPending) refreshBadge();
    return query.refetch();
  }
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <CapsuleFilter />
        {!isPending && <PrevNextDate mode="month" onDateChange={setDate} selectedDate={date} />}
      </View>
      <DayList
        ListEmptyComponent={<EmptyList isSuccess={query.isSuccess} type="teacher" />}
        getKey={({ teacherApplyId }) => String(teacherApplyId)}
        onRefresh={refresh}
        query={{ ...query, isLoading: isWaiting || query.isLoading }}
        renderRow={(item) => (
          <AdmitCard
            item={item}
            onDecide={(action, one) => open({ action, items: [one] })}
            settings={settings.data}
            works={works.data}
          />
        )}
        rows={query.data}
      />
      {isPending && (
        <ListButton
          disabled={due.length === 0}
          onPress={() => open({ action: 'approve', isBatchApprove: true, items: due })}
          title={i18nKeys.TEACHER_APPLY_MANAGE_BTN_APPROVAL_ALL}
        />
      )}
      {overlay}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { backgroundColor: colors.background.primary },
});
