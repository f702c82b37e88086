import { StyleSheet, View } from 'react-native';
import { difference } from '@/common/collections';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { CapsuleSelector } from '@/components/CapsuleSelector';
import {
  teacherAttendanceCapsuleSlice,
  type TeacherAttendanceKind,
  useDispatch,
  useSelector,
} from '@/core/store';
import { i18nKeys } from '@/i18n';
import { useTeacherEnabledApplySettingListExQuery } from '../queries';

type ChipId = TeacherAttendanceKind | 'all';

const chips: { id: ChipId; name: string }[] = [
  { id: 'all', name: i18nKeys.QK_SELECT_ALL },
  { id: 'shift', name: i18nKeys.TEACHER_ATTENDANCE_CAPSULE_SHIFT },
  { id: 'punch', name: i18nKeys.TEACHER_ATTENDANCE_CAPSULE_PUNCH },
  { id: 'apply', name: i18nKeys.TEACHER_ATTENDANCE_CAPSULE_APPLY },
];
const isKind = (id: ChipId): id is TeacherAttendanceKind => id !== 'all';
const allKinds = chips.map(({ id }) => id).filter(isKind);

/** What is to be shown, after a press that has turned the former chips into the reported ones. */
function getKinds(former: ChipId[], reported: ChipId[]): TeacherAttendanceKind[] {
  if (difference(reported, former).includes('all')) return allKinds;
  return difference(former, reported).includes('all') ? [] : reported.filter(isKind);
}

/** Chooses the kinds of entries that the work table shows. */
export function CapsuleFilter() {
  const dispatch = useDispatch();
  const stored = useSelector((state) => state.teacherAttendanceCapsule.selected);
  const { data: settings, isFetching } = useTeacherEnabledApplySettingListExQuery();

  const offered = chips.filter(({ id }) => id !== 'apply' || settings?.length);
  const ids = offered.map(({ id }) => id);
  const chosen = ids.filter((id) => isKind(id) && stored.includes(id));
  const shown = chosen.length === ids.length - 1 ? ids : chosen;
  return (
    <View style={styles.bar}>
      {isFetching ? (
        <ActivityIndicator />
      ) : (
        <CapsuleSelector
          dataList={offered}
          onSelectedChange={(reported) => {
            const kinds = getKinds(
              shown,
              reported.map(({ id }) => id),
            );
            dispatch(teacherAttendanceCapsuleSlice.actions.update(kinds));
          }}
          selected={shown.map((id) => ({ id }))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the chips, so that nothing moves when they come.
  bar: {
    alignItems: 'flex-start',
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 4,
  },
});
