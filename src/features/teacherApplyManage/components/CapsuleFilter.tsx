import { StyleSheet, View } from 'react-native';
import { TeacherApplyType } from '@/common/constant';
import { teacherApplyManageCapsuleSlice, useDispatch, useSelector } from '@/core/store';
import { KindCapsules } from '@/features/teacherAttendance';
import { i18nKeys } from '@/i18n';

const kinds: { id: number; name: string }[] = [
  { id: TeacherApplyType.Leave, name: i18nKeys.TEACHER_APPLY_MANAGE_CAPSULE_LEAVE },
  { id: TeacherApplyType.Punch, name: i18nKeys.TEACHER_APPLY_MANAGE_CAPSULE_PUNCH },
  { id: TeacherApplyType.Overtime, name: i18nKeys.TEACHER_APPLY_MANAGE_CAPSULE_OVERTIME },
];
const allKinds = kinds.map(({ id }) => id);

/** Chooses the kinds of applications, for all three tabs. */
export function CapsuleFilter() {
  const dispatch = useDispatch();
  const selected = useSelector((state) => state.teacherApplyManageCapsule.selected);
  return (
    <View style={styles.bar}>
      <KindCapsules
        allKinds={allKinds}
        kinds={kinds}
        onSelectedChange={(ids) => dispatch(teacherApplyManageCapsuleSlice.actions.update(ids))}
        selected={selected}
      />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { paddingHorizontal: 16, paddingVertical: 4 } });
