import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { keyExtractor, List } from '@/components/List';
import { ListItem } from '@/components/ListItem';
import { Text } from '@/components/Text';
import { colors, column, font } from '@/components/tokens';
import type { CommentRecord } from '@/core/records/comments';
import { ImageListPanel } from '@/features/comment';
import { i18nKeys } from '@/i18n';
import { useCommentRelationList } from '../queries';
import { DateFormat } from './DateFormat';

/** What the parents have written about the kid. */
export function CommentRelationList({ kidId }: { kidId: number }) {
  const query = useCommentRelationList(kidId);
  return (
    <List
      contentContainerStyle={styles.rows}
      data={query.data}
      keyExtractor={({ id }, index) => keyExtractor(index, id)}
      onEndReachedThreshold={0.4}
      query={query}
      renderItem={({ item }) => <CommentRelationItem comment={item} />}
    />
  );
}

function CommentRelationItem({ comment }: { comment: CommentRecord }) {
  // A single blank confirms the comment without an answer.
  const reply = comment.response?.text ?? '';
  return (
    <ListItem
      capElement={<DateFormat date={comment.sendTime} style={styles.time} />}
      footerElement={
        <View style={[styles.foot, !reply && styles.waitingFoot]}>
          {!!reply && (
            <Line label={i18nKeys.KID_CONTACT_LABEL_COMMENT_RESPONSE_TEXT} text={reply} />
          )}
          <Line
            label={i18nKeys.KID_CONTACT_LABEL_COMMENT_RESPONSE_MEMO}
            text={comment.memo ?? ''}
          />
        </View>
      }
      item={comment}
      itemWrapperStyle={!reply && styles.waiting}
      titleElement={
        <View style={styles.body}>
          <View style={[styles.words, !!reply && styles.besideStamp]}>
            <View style={styles.tag}>
              <Text numberOfLines={1} style={styles.topic}>
                {comment.title}
              </Text>
            </View>
            {!!comment.content && <Text style={styles.text}>{comment.content}</Text>}
          </View>
          <ImageListPanel attachmentList={comment.attachment} isTouchable />
          {!!reply && (
            <View style={styles.stamp}>
              <Icon color={colors.icon.success} name="zt-stamp-replyed" size={STAMP_SIZE} />
            </View>
          )}
        </View>
      }
    />
  );
}

const Line = ({ label, text }: { label: string; text: string }) => (
  <View style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[styles.text, styles.value]}>{text}</Text>
  </View>
);

const STAMP_SIZE = 44;
const lineHeight = font.size.m * 1.6;

const styles = StyleSheet.create({
  rows: { ...column.page, paddingHorizontal: 16, paddingVertical: 12 },
  time: { color: colors.text.third, fontSize: font.size.s },
  waiting: { backgroundColor: colors.background.blueItem },
  body: { gap: 8 },
  words: { alignItems: 'flex-start', gap: 8 },
  tag: {
    maxWidth: '100%',
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: colors.text.tip2,
  },
  besideStamp: { minHeight: STAMP_SIZE, marginRight: STAMP_SIZE + 8 },
  topic: { color: colors.text.inverse, fontSize: font.size.s, lineHeight: 20 },
  text: { lineHeight },
  stamp: { position: 'absolute', top: 0, right: 0 },
  foot: {
    gap: 4,
    marginTop: 10,
    paddingTop: 8,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
  },
  waitingFoot: { borderTopColor: colors.line.inverse },
  line: { flexDirection: 'row', gap: 12 },
  label: { width: 44, color: colors.text.secondary, lineHeight },
  value: { flex: 1 },
});
