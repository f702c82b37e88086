import { StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import type { ClassAttendance } from '../../types';
import { useClassName } from '../../useClassName';

/** The class, and who has changed its attendance last. */
export function LastUpdateInfo({
  classId,
  lastUpdate,
}: Pick<ClassAttendance, 'classId' | 'lastUpdate'>) {
  const isSynced = lastUpdate?.updateFromFunc?.toLowerCase() === 'leave';
  return (
    <View style={styles.strip}>
      <Text numberOfLines={1} style={styles.name} variant="title">
        {useClassName(classId)}
      </Text>
      {lastUpdate && (
        <View style={styles.update}>
          <View style={styles.author}>
            <Icon name={isSynced ? 'zt-synchronize' : 'zt-edit'} size={font.size.s} />
            <Text numberOfLines={1} style={styles.teacher} variant="note">
              {isSynced ? i18nKeys.ATTENDANCE_STATE_AUTO_SYNC : lastUpdate.updateTeacherName}
            </Text>
          </View>
          <Text variant="note">
            {lastUpdate.time && dateFormat(lastUpdate.time, 'yyyy/MM/dd HH:mm')}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 36,
  },
  name: { flexShrink: 1, minWidth: 0 },
  update: { alignItems: 'flex-end', gap: 2 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  teacher: { maxWidth: 120 },
});
