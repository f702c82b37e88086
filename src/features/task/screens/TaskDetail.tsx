import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { sleep } from '@/common/async';
import { Card } from '@/components/Card';
import { HeaderOperation } from '@/components/Dropdown';
import { Loaded } from '@/components/Loaded';
import { Page } from '@/components/Page';
import { colors } from '@/components/tokens';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { shareUrl } from '@/platform/share';
import { TaskFooter } from '../components/card/TaskFooter';
import { TaskHeader } from '../components/card/TaskHeader';
import { AttachmentList } from '../components/detail/AttachmentList';
import { ReplyList } from '../components/detail/Replies';
import { TaskRelatedItem } from '../components/detail/TaskRelatedItem';
import { TaskText } from '../components/detail/TaskText';
import { useMarkAsRead } from '../mutations/marks';
import { useTask } from '../queries';
import { getLinkForSNNShare, isUnRead } from '../taskState';
import type { ActivityPreview, TaskRecord } from '../types';
import { useMe } from '../useMe';

/** The menu that chose it has to be gone, or the system's sheet does not open. */
const MENU_CLOSES = 100;

/** The task in full, with its replies. Whoever opens it has read it. */
export function TaskDetail() {
  const { taskId, taskType } = useRouteParams<'taskDetail'>();
  const me = useMe();
  const navigation = useNavigation();
  const [activity, setActivity] = useState<ActivityPreview>();
  const { mutate: markAsRead } = useMarkAsRead();
  const query = useTask(taskId, {
    onSuccess(task) {
      if (task && isUnRead(task, me)) markAsRead([taskId]);
    },
  });
  const { data: task, isFetching } = query;

  async function shareActivity({ extra }: TaskRecord) {
    if (!extra?.url) return;
    await sleep(MENU_CLOSES);
    try {
      await shareUrl(getLinkForSNNShare(extra, me));
    } catch {
      // Whoever closes the sheet has changed their mind.
    }
  }

  return (
    <Page
      rightComponent={
        task && (
          <HeaderOperation
            config={[
              {
                label: i18nKeys.QK_BUTTON_EDIT,
                isHide: task.Creator.StaffId !== me || task.isAutoCreate === true,
                onPress: () => navigation.navigate('taskUpsert', { taskId }),
              },
              {
                label: i18nKeys.TASK_SHARE_BTN_TEXT,
                isHide: !activity?._id,
                onPress: () => void shareActivity(task),
              },
            ]}
            isLoading={isFetching}
          />
        )
      }
      title={i18nKeys.TASK_TITLE_DETAIL}
    >
      <Loaded query={query}>
        {(loaded) => (
          <>
            <Card style={styles.card}>
              <TaskHeader task={loaded} taskType={taskType} />
              <TaskText html={loaded.Content} />
              <TaskRelatedItem
                onSnnChange={setActivity}
                taskExtra={loaded.extra}
                taskRelatedItem={loaded.RelatedItem}
              />
              <AttachmentList attachments={loaded.Attachments} />
              <TaskFooter isLoading={isFetching} style={styles.footer} task={loaded} />
            </Card>
            <ReplyList task={loaded} />
          </>
        )}
      </Loaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14 },
  footer: { paddingTop: 4, borderTopWidth: 1, borderTopColor: colors.line.secondary },
});
