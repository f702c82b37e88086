import { StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { type TaskRecord, TaskType } from '../../types';
import { CreatorAvatar } from './CreatorAvatar';
import { Favorite } from './Favorite';
import { ReadProgress } from './ReadProgress';
import { STAMP_SIZE, TopTag } from './TopTag';

interface TaskHeaderProps {
  task: TaskRecord;
  taskType: TaskType;
  /** A card counts the replies and has its star elsewhere; the page tells who has done what. */
  isInCard?: boolean;
}

/** Who wrote the task, when, and who has read it. */
export function TaskHeader({ task, taskType, isInCard = false }: TaskHeaderProps) {
  const translate = useTranslate();
  const { _id, Creator, Created, Replies, TargetByStaff, isAutoCreate } = task;
  const replies =
    isInCard && Replies.length > 0
      ? translate(i18nKeys.TASK_REPLIES_COUNT, { n: Replies.length })
      : '';
  const isStamped = taskType === TaskType.Out && task.isTop;
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <CreatorAvatar isAutoCreate={isAutoCreate} staffAvatar={Creator.StaffAvatar} />
        <View style={styles.texts}>
          <View style={[styles.creator, isStamped && styles.besideStamp]}>
            <TopTag isTop={task.isTop} taskType={taskType} topExpiredTime={task.topExpiredDate} />
            <Text numberOfLines={1} style={styles.name} variant="title">
              {Creator.StaffName}
            </Text>
          </View>
          <Text variant="note" style={[styles.time, isStamped && styles.besideStamp]}>
            {dateFormat(Created, 'yyyy/MM/dd HH:mm') + replies}
          </Text>
        </View>
        {taskType === TaskType.In &&
          (isInCard ? (
            <View style={styles.starRoom} />
          ) : (
            <Favorite taskId={_id} targetByStaff={TargetByStaff} />
          ))}
      </View>
      <ReadProgress canShowStatusDetail={!isInCard} task={task} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  // A name that the label would cut stands below it.
  creator: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  name: { flexShrink: 1 },
  starRoom: { width: 34 },
  besideStamp: { paddingRight: STAMP_SIZE },
  time: { lineHeight: font.size.s * 1.5 },
});
