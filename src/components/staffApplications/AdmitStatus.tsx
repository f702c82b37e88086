import { StyleSheet, View } from 'react-native';
import { TeacherApplyAdmitStatus } from '@/common/constant';
import { Text } from '@/components/Text';
import { adjustOpacity, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { getApplyAdmitStatusColor, statusNameMap } from './looks';

interface AdmitStatusProps {
  admitStatus: TeacherApplyAdmitStatus;
  /** Whose turn it is; none is the first one. */
  stepIndex?: number | null;
}

/** How far the approval of an application has come. */
export function AdmitStatus({ admitStatus, stepIndex }: AdmitStatusProps) {
  const color = getApplyAdmitStatusColor(admitStatus, false);
  if (!color) return null;
  const style = [styles.text, { color }];
  return (
    <View style={[styles.chip, { backgroundColor: adjustOpacity(color) }]}>
      <Text style={style}>{statusNameMap[admitStatus]}</Text>
      {admitStatus === TeacherApplyAdmitStatus.Pending && (
        <Text replacements={{ step: (stepIndex ?? 0) + 1 }} style={style}>
          {i18nKeys.TEACHER_APPLY_MANAGE_APPROVAL_STEP}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 3,
    flexShrink: 1,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
  },
  text: { fontSize: font.size.s },
});
