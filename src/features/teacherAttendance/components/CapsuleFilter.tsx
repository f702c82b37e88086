import { StyleSheet, View } from 'react-native';
import { useTeacherEnabledApplySettingListExQuery } from '@/core/records/staffApplications';
import {
  teacherAttendanceCapsuleSlice,
  type TeacherAttendanceKind,
  useDispatch,
  useSelector,
} from '@/core/store';
import { i18nKeys } from '@/i18n';
import { KindCapsules } from './KindCapsules';

const kinds: { id: TeacherAttendanceKind; name: string }[] = [
  { id: 'shift', name: i18nKeys.TEACHER_ATTENDANCE_CAPSULE_SHIFT },
  { id: 'punch', name: i18nKeys.TEACHER_ATTENDANCE_CAPSULE_PUNCH },
  { id: 'apply', name: i18nKeys.TEACHER_ATTENDANCE_CAPSULE_APPLY },
];
const allKinds = kinds.map(({ id }) => id);

/** Chooses the kinds of entries that the work table shows. */
export function CapsuleFilter() {
  const dispatch = useDispatch();
  const selected = useSelector((state) => state.teacherAttendanceCapsule.selected);
  const { data: settings, isFetching } = useTeacherEnabledApplySettingListExQuery();
  return (
    <View style={styles.bar}>
      {/* Before that the table itself shows that it loads. */}
      {(settings || !isFetching) && (
        <KindCapsules
          allKinds={allKinds}
          kinds={kinds.filter(({ id }) => id !== 'apply' || settings?.length)}
          onSelectedChange={(kinds) =>
            dispatch(teacherAttendanceCapsuleSlice.actions.update(kinds))
          }
          selected={selected}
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
