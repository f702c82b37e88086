import { StyleSheet, View } from 'react-native';
import { ListItem } from '@/components/ListItem';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { isUnRead } from '../../taskState';
import { getCompactContent } from '../../taskText';
import { type TaskRecord, TaskType } from '../../types';
import { useMe } from '../../useMe';
import { Favorite } from '../card/Favorite';
import { TaskFooter } from '../card/TaskFooter';
import { TaskHeader } from '../card/TaskHeader';
import { ImageOverview } from './ImageOverview';

interface TaskCardProps {
  task: TaskRecord;
  taskType: TaskType;
  isLoading: boolean;
}

export function TaskCard({ task, taskType, isLoading }: TaskCardProps) {
  const navigation = useNavigation();
  const isNew = isUnRead(task, useMe());
  return (
    <ListItem
      footerElement={
        <TaskFooter
          // The list reuses its rows: what one card has begun must not show on another.
          key={task._id}
          isLoading={isLoading}
          style={[styles.footer, isNew && styles.newFooter]}
          task={task}
        />
      }
      hasOpacity
      // Outside of what opens the task.
      headerElement={
        taskType === TaskType.In && (
          <View style={styles.star}>
            <Favorite key={task._id} taskId={task._id} targetByStaff={task.TargetByStaff} />
          </View>
        )
      }
      item={task}
      itemContainerStyle={styles.content}
      itemWrapperStyle={isNew && styles.new}
      onPress={({ _id: taskId }) => navigation.navigate('taskDetail', { taskId, taskType })}
      subtitleElement={
        <>
          <Text ignoreLineBreak numberOfLines={2} style={styles.text}>
            {getCompactContent(task.Content)}
          </Text>
          <ImageOverview attachments={task.Attachments} />
        </>
      }
      titleElement={<TaskHeader isInCard task={task} taskType={taskType} />}
    />
  );
}

const styles = StyleSheet.create({
  star: { position: 'absolute', top: 10, right: 18, zIndex: 1 },
  // Beside a higher card the buttons keep to the bottom.
  content: { flexGrow: 1, alignItems: 'flex-start' },
  new: { backgroundColor: colors.background.unRead },
  text: { marginTop: 5, fontSize: font.size.m, lineHeight: font.size.m * 1.6 },
  footer: {
    marginTop: 10,
    paddingTop: 4,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
  },
  newFooter: { borderTopColor: colors.line.inverse },
});
