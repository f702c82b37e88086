import { StyleSheet } from 'react-native';
import { EmptyList } from '@/components/EmptyList';
import { Loading } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { useNavigation, useRouteParams } from '@/core/navigation';
import {
  useTeacherApplySettingListExQuery,
  findLeaveSetting,
} from '@/core/records/staffApplications';
import { i18nKeys } from '@/i18n';
import { CardRow } from '../form/leave/CardRow';
import { buildCardRows } from '../form/leave/cards';
import { Note } from '../form/Note';

/** The types of leave that the institution grants. */
export function LeaveApplyPanel() {
  const { day } = useRouteParams<'teacherLeaveApplyPanel'>();
  const navigation = useNavigation();
  const { data, isFetching } = useTeacherApplySettingListExQuery();
  const setting = findLeaveSetting(data);
  const rows = buildCardRows(setting?.leaveSetting);
  return (
    <Page
      column="form"
      contentStyle={styles.content}
      title={i18nKeys.TEACHER_ATTENDANCE_LEAVE_APPLY}
    >
      <Note>{setting?.description}</Note>
      {setting &&
        rows.map((items) => (
          <CardRow
            key={items[0]?.leaveTypeId}
            items={items}
            onPress={(typeId, type) =>
              navigation.navigate('teacherLeaveApplyUpsert', { setting, typeId, type, day })
            }
          />
        ))}
      {rows.length === 0 && (isFetching ? <Loading /> : <EmptyList isSuccess type="teacher" />)}
    </Page>
  );
}

const styles = StyleSheet.create({ content: { gap: 12, padding: 16 } });
