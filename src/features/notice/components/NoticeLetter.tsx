import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { Attachment, type AttachmentProps } from '@/features/attachments';
import { i18nKeys } from '@/i18n';
import { fmtReceiveName } from '../noticeState';
import { type NoticeRecord, NoticeStatus } from '../types';
import { Tag } from './Tag';

interface PartProps {
  notice: NoticeRecord;
}

/** When it is sent, or when a draft was begun, and by whom. */
export function CapItem({ notice: { status, createTime, sendTime, sender } }: PartProps) {
  const time = status === NoticeStatus.Draft ? createTime : sendTime;
  return (
    <View style={styles.cap}>
      <Text variant="note" style={styles.time}>
        {time ? dateFormat(time, 'yyyy/MM/dd HH:mm') : ''}
      </Text>
      <Text ignoreLineBreak numberOfLines={1} variant="note" style={styles.sender}>
        {sender.teacherName}
      </Text>
    </View>
  );
}

/** The title, and to whom the notice goes. */
export function TopItem({ notice: { title, receiveCount, receiveName } }: PartProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <Text ignoreLineBreak accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={({ pressed }) => [styles.receivers, pressed && styles.pressed]}
      >
        <Tag>{i18nKeys.NOTICE_SEND_TO}</Tag>
        <Text style={styles.count}>{receiveCount?.allKidCount ?? 0}</Text>
        <Text style={styles.measure}>{i18nKeys.NOTICE_RECEIVER_MEASURE}</Text>
        <Icon
          color={colors.icon.primary}
          name={isOpen ? 'zt-close' : 'zt-open'}
          size={font.size.l}
        />
      </Pressable>
      {isOpen && <Text style={styles.names}>{fmtReceiveName(receiveName)}</Text>}
    </View>
  );
}

interface AttachmentsPanelProps extends PartProps, Pick<AttachmentProps, 'containerStyle'> {}

export const AttachmentsPanel = ({ notice, containerStyle }: AttachmentsPanelProps) => (
  <Attachment attachments={notice.attachments ?? []} containerStyle={containerStyle} />
);

const styles = StyleSheet.create({
  cap: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
  },
  time: { flexShrink: 0 },
  sender: { flexShrink: 1 },
  title: { fontSize: font.size.xl, fontWeight: font.weight.bold, lineHeight: font.size.xl * 1.5 },
  receivers: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  pressed: { opacity: 0.6 },
  // One height keeps the number and the Japanese word on one line.
  count: { fontWeight: font.weight.bold, lineHeight: font.size.m * 1.6 },
  measure: { lineHeight: font.size.m * 1.6 },
  names: { color: colors.text.secondary, lineHeight: font.size.m * 1.6 },
});
