import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { ProgressBar } from '@/components/ProgressBar';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { groupStaff, isUnRead } from '../../taskState';
import type { TaskRecord } from '../../types';
import { useMe } from '../../useMe';

interface ReadProgressProps {
  task: TaskRecord;
  /** Whether a press tells who has done what. */
  canShowStatusDetail: boolean;
}

/** How many of the addressees have read the task. */
export function ReadProgress({ task, canShowStatusDetail }: ReadProgressProps) {
  const me = useMe();
  const [isOpen, setIsOpen] = useState(false);
  const { unRead, read, done } = groupStaff(task);
  const bar = (
    <ProgressBar
      barHeight={10}
      bgColor={isUnRead(task, me) ? colors.background.primary : undefined}
      containerStyle={styles.bar}
      info={i18nKeys.TASK_HAS_READ}
      total={task.TargetByStaff.length}
      value={read.length}
    />
  );
  if (!canShowStatusDetail) return bar;

  return (
    <>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        hitSlop={6}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.row}
      >
        {bar}
        <Icon color={colors.icon.primary} name={isOpen ? 'zt-close' : 'zt-open'} size={18} />
      </Pressable>
      {isOpen && (
        <View style={styles.detail}>
          <View style={styles.teams}>
            <Text style={styles.label}>TO</Text>
            {task.teacherTeams.map(({ teamId, name }) => (
              <Text key={teamId} style={styles.team}>
                {name}
              </Text>
            ))}
          </View>
          <StaffList label={i18nKeys.TASK_HAS_UNREAD} list={unRead} />
          <StaffList label={i18nKeys.TASK_HAS_READ} list={read} />
          <StaffList label={i18nKeys.TASK_HAS_DONE} list={done} />
        </View>
      )}
    </>
  );
}

interface StaffListProps {
  /** A text key. */
  label: string;
  list: readonly string[];
}

function StaffList({ label, list }: StaffListProps) {
  const translate = useTranslate();
  if (list.length === 0) return null;
  const names = list.join(translate(i18nKeys.QK_SEPARATOR_1));
  return <Text style={styles.staff}>{`${translate(label)}：（${list.length}人）${names}`}</Text>;
}

const styles = StyleSheet.create({
  staff: { color: colors.text.secondary, lineHeight: font.size.m * 1.6 },
  bar: { flexGrow: 1, flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  detail: { gap: 6, marginTop: 4 },
  teams: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  label: { color: colors.text.third },
  team: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderWidth: 1,
    borderColor: colors.line.primary,
    borderRadius: 4,
    color: colors.text.secondary,
  },
});
