import { StyleSheet } from 'react-native';
import { dateFormat } from '@/common/dates';
import { FieldRow } from '@/components/Card';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { formatBracketText } from '@/core/texts';
import { i18nKeys } from '@/i18n';
import { ImageListPanel } from '../ImageListPanel';

interface KidItemProps {
  name?: string;
  nickName?: string | null;
  classText?: string | null;
}

export const KidItem = ({ name = '', nickName, classText }: KidItemProps) => (
  <FieldRow containerStyle={styles.kid} label={i18nKeys.COMMENT_LABEL_KID}>
    <Text numberOfLines={1} style={styles.value}>
      {name + formatBracketText(nickName) + formatBracketText(classText)}
    </Text>
  </FieldRow>
);

export const SendTimeItem = ({ sendTime }: { sendTime?: string }) => (
  <FieldRow
    label={i18nKeys.COMMENT_LABEL_DATETIME}
    value={sendTime ? dateFormat(sendTime, 'yyyy/MM/dd HH:mm') : ''}
  />
);

export const TitleItem = ({ title = '' }: { title?: string }) => (
  <FieldRow label={i18nKeys.COMMENT_LABEL_TOPIC}>
    <Text ignoreLineBreak style={styles.value}>
      {title}
    </Text>
  </FieldRow>
);

export const ContentItem = ({ content = '' }: { content?: string }) => (
  <FieldRow isBelow label={i18nKeys.COMMENT_LABEL_CONTENT}>
    <Text selectable style={styles.content}>
      {content}
    </Text>
  </FieldRow>
);

interface AttachmentListRowProps {
  attachmentList?: readonly { imageUrl: string }[] | null;
}

export const AttachmentListRow = ({ attachmentList }: AttachmentListRowProps) =>
  attachmentList?.length ? (
    <FieldRow isBelow label={i18nKeys.COMMENT_LABEL_ATTACHMENT}>
      <ImageListPanel attachmentList={attachmentList} isTouchable />
    </FieldRow>
  ) : (
    <FieldRow
      label={i18nKeys.COMMENT_LABEL_ATTACHMENT}
      value={i18nKeys.COMMENT_TEXT_ATTACHMENT_EMPTY}
    />
  );

const styles = StyleSheet.create({
  // On a small phone the name stands below its label.
  kid: { paddingVertical: 12 },
  value: { maxWidth: '100%', lineHeight: font.size.m * 1.6 },
  content: { fontSize: font.size.l, lineHeight: font.size.l * 1.6 },
});
