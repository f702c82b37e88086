import { StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { getCompactContent } from '../../taskText';
import type { TaskRecord } from '../../types';
import { CreatorAvatar } from '../card/CreatorAvatar';

/** Names a task in one line: who wrote it, when, and how many have answered. */
function useGetTaskBrief() {
  const translate = useTranslate();
  return ({ Creator, Created, Replies }: TaskRecord) => {
    if (!Creator.StaffName) return '';
    const replies =
      Replies.length > 0
        ? translate(i18nKeys.TASK_REPLIES_COUNT, { n: Replies.length })
        : translate(i18nKeys.TASK_LABEL_TASK_NO_REPLY);
    return `${translate(Creator.StaffName)} ${dateFormat(Created, 'MM/dd HH:mm')}${replies}`;
  };
}

/** Reminds whoever writes a reply of the task. */
export function AnsweredTask({ task }: { task: TaskRecord }) {
  const getTaskBrief = useGetTaskBrief();
  return (
    <Card style={styles.task}>
      <CreatorAvatar isAutoCreate={task.isAutoCreate} staffAvatar={task.Creator.StaffAvatar} />
      <View style={styles.texts}>
        <Text style={styles.brief} variant="note">
          {getTaskBrief(task)}
        </Text>
        <Text ignoreLineBreak numberOfLines={2} style={styles.content}>
          {getCompactContent(task.Content)}
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  task: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4 },
  brief: { lineHeight: font.size.s * 1.5 },
  content: { lineHeight: font.size.m * 1.6 },
});
