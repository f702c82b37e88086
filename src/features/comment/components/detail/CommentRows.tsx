import { StyleSheet } from 'react-native';
import { dateFormat } from '@/common/dates';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { formatBracketText } from '@/core/texts';
import { i18nKeys } from '@/i18n';
import { ImageListPanel } from '../ImageListPanel';
import { RowItem, RowLabel } from './RowItem';

interface KidItemProps {
  name?: string;
  nickName?: string | null;
  classText?: string | null;
}

export const KidItem = ({ name = '', nickName, classText }: KidItemProps) => (
  <RowItem>
    <RowLabel>{i18nKeys.COMMENT_LABEL_KID}</RowLabel>
    <Text numberOfLines={1} style={styles.value}>
      {name + formatBracketText(nickName) + formatBracketText(classText)}
    </Text>
  </RowItem>
);

export const SendTimeItem = ({ sendTime }: { sendTime?: string }) => (
  <RowItem>
    <RowLabel>{i18nKeys.COMMENT_LABEL_DATETIME}</RowLabel>
    <Text style={styles.value}>{sendTime ? dateFormat(sendTime, 'yyyy/MM/dd HH:mm') : ''}</Text>
  </RowItem>
);

export const TitleItem = ({ title = '' }: { title?: string }) => (
  <RowItem>
    <RowLabel>{i18nKeys.COMMENT_LABEL_TOPIC}</RowLabel>
    <Text ignoreLineBreak style={styles.value}>
      {title}
    </Text>
  </RowItem>
);

export const ContentItem = ({ content = '' }: { content?: string }) => (
  <RowItem style={styles.below}>
    <RowLabel>{i18nKeys.COMMENT_LABEL_CONTENT}</RowLabel>
    <Text selectable style={styles.content}>
      {content}
    </Text>
  </RowItem>
);

interface AttachmentListRowProps {
  attachmentList?: readonly { imageUrl: string }[] | null;
}

export const AttachmentListRow = ({ attachmentList }: AttachmentListRowProps) => (
  <RowItem style={!!attachmentList?.length && styles.below}>
    <RowLabel>{i18nKeys.COMMENT_LABEL_ATTACHMENT}</RowLabel>
    {attachmentList?.length ? (
      <ImageListPanel attachmentList={attachmentList} isTouchable />
    ) : (
      <Text>{i18nKeys.COMMENT_TEXT_ATTACHMENT_EMPTY}</Text>
    )}
  </RowItem>
);

const styles = StyleSheet.create({
  value: { flexShrink: 1, lineHeight: font.size.m * 1.6, textAlign: 'right' },
  below: { flexDirection: 'column', alignItems: 'stretch', gap: 6 },
  content: { fontSize: font.size.l, lineHeight: font.size.l * 1.6 },
});
