import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { useMarkAsDone, useMarkAsRead } from '../../mutations/marks';
import { canMarkDone, getEntry, isUnRead } from '../../taskState';
import type { TaskRecord } from '../../types';
import { useMe } from '../../useMe';
import { ACTION_PADDING, ActionButton } from './ActionButton';

interface TaskFooterProps {
  task: TaskRecord;
  /** While the task is on its way, nothing can be done with it. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What an addressee can do with a task. */
export function TaskFooter({ task, isLoading = false, style }: TaskFooterProps) {
  const me = useMe();
  const navigation = useNavigation();
  const { mutate: markAsRead } = useMarkAsRead();
  const { _id: taskId, Content, Attachments, Creator, isAutoCreate, RelatedItem, extra } = task;

  const markRead = () => {
    if (isUnRead(task, me)) markAsRead([taskId]);
  };
  function forward() {
    markRead();
    const content = { Content, Attachments, Creator, RelatedItem, extra };
    navigation.navigate('taskUpsert', { forward: { ...content, isAutCreate: isAutoCreate } });
  }
  function reply() {
    markRead();
    navigation.navigate('taskReply', { taskId });
  }

  return (
    <View style={style}>
      <View style={styles.row}>
        {canMarkDone(task, me) && <DoneButton isLoading={isLoading} task={task} />}
        <View style={styles.passOn}>
          <ActionButton
            disabled={isLoading}
            icon="zt-forwarding"
            onPress={forward}
            title={i18nKeys.QK_BUTTON_FORWARD}
          />
          {!isAutoCreate && (
            <ActionButton
              disabled={isLoading}
              icon="zt-reply"
              onPress={reply}
              title={i18nKeys.QK_BUTTON_REPLY}
            />
          )}
        </View>
      </View>
    </View>
  );
}

function DoneButton({ task, isLoading }: Required<Pick<TaskFooterProps, 'task' | 'isLoading'>>) {
  const isDone = Boolean(getEntry(task.TargetByStaff, useMe())?.DoneTime);
  const { mutate, isLoading: isSaving } = useMarkAsDone({ task });
  return (
    <ActionButton
      disabled={isLoading}
      icon={isDone ? 'zt-cancel-confirm' : 'zt-confirm'}
      loading={isSaving}
      onPress={() => mutate(!isDone)}
      title={isDone ? i18nKeys.QK_BUTTON_REOPEN : i18nKeys.QK_BUTTON_DONE}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginHorizontal: -ACTION_PADDING,
    // The card has a margin of its own below them.
    marginBottom: -8,
  },
  // Where all three do not fit, these two go below together.
  passOn: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: 'auto' },
});
