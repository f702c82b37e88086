import { StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import type { TaskReplyRecord, TaskStaffRef } from '../../types';
import { useMe } from '../../useMe';
import { ACTION_PADDING, ActionButton } from '../card/ActionButton';
import { CreatorAvatar } from '../card/CreatorAvatar';
import { AttachmentList } from './AttachmentList';
import { TaskText } from './TaskText';

interface ReplyProps {
  taskId: string;
  reply: TaskReplyRecord;
  /** Of the task: who is answered where the reply names nobody. */
  creator?: TaskStaffRef;
}

export function Reply({ taskId, reply, creator }: ReplyProps) {
  const me = useMe();
  const translate = useTranslate();
  const navigation = useNavigation();
  const { _id: replyId, ReplyCreator, ReferenceStaff, ReplyAttachments } = reply;
  const description = translate(i18nKeys.TASK_REPLY_DES, {
    sender: ReplyCreator.StaffName,
    time: dateFormat(reply.ReplyLastModified, 'MM/dd HH:mm'),
    receiver: translate(ReferenceStaff?.StaffName || creator?.StaffName),
  });
  return (
    <View style={styles.reply}>
      <View style={styles.row}>
        <CreatorAvatar staffAvatar={ReplyCreator.StaffAvatar} style={styles.avatar} />
        <Text style={styles.description}>{description}</Text>
      </View>
      <TaskText html={reply.ReplyContent} />
      <AttachmentList attachments={ReplyAttachments} />
      <View style={styles.buttons}>
        {ReplyCreator.StaffId === me && (
          <ActionButton
            icon="zt-edit"
            onPress={() => navigation.navigate('taskReply', { taskId, replyId })}
            title={i18nKeys.QK_BUTTON_EDIT}
          />
        )}
        <ActionButton
          icon="zt-reply"
          onPress={() => navigation.navigate('taskReply', { taskId, toStaff: ReplyCreator })}
          title={i18nKeys.QK_BUTTON_REPLY}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  reply: {
    gap: 10,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  avatar: { width: 32, height: 32 },
  description: {
    flex: 1,
    color: colors.text.third,
    fontSize: font.size.s,
    lineHeight: font.size.s * 1.5,
  },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    marginTop: -6,
    marginRight: -ACTION_PADDING,
  },
});
