import { StyleSheet } from 'react-native';
import { Card } from '@/components/Card';
import { useTranslate, i18nKeys } from '@/i18n';
import type { TaskRecord } from '../../types';
import { Reply } from './Reply';

interface ReplyListProps {
  taskId: string;
  task?: TaskRecord;
}

export function ReplyList({ taskId, task }: ReplyListProps) {
  const translate = useTranslate();
  if (!task || task.Replies.length === 0) return null;
  return (
    <Card
      style={styles.card}
      title={translate(i18nKeys.TASK_REPLY_COUNT, { count: task.Replies.length })}
    >
      {task.Replies.map((reply) => (
        <Reply key={reply._id} creator={task.Creator} reply={reply} taskId={taskId} />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  // The last reply ends in buttons, which have room round their titles.
  card: { paddingBottom: 4 },
});
