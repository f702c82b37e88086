import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { adjustOpacity, colors, font } from '@/components/tokens';
import type { CommentRecord } from '@/core/records/comments';
import { formatBracketText } from '@/core/texts';
import { i18nKeys } from '@/i18n';
import { ImageListPanel } from '../ImageListPanel';

/** What a parent has written about whom, and what was answered. */
export function ContentItem({ comment }: { comment: CommentRecord }) {
  const isAnswered = Boolean(comment.isResponse);
  return (
    <>
      <View style={isAnswered && styles.besideStamp}>
        <Text numberOfLines={1} variant="title">
          {(comment.kidName ?? '') + formatBracketText(comment.kidNickName)}
        </Text>
        <Text numberOfLines={1} style={styles.place}>
          {[comment.class, comment.club].filter(Boolean).join('、')}
        </Text>
      </View>
      {isAnswered && (
        <View style={styles.stamp}>
          <Icon color={colors.icon.success} name="zt-stamp-replyed" size={2 * font.size.xxl} />
        </View>
      )}
      <View style={styles.tag}>
        <Text ignoreLineBreak numberOfLines={1} style={styles.topic}>
          {comment.title ?? ''}
        </Text>
      </View>
      <Text ignoreLineBreak numberOfLines={1} style={styles.content}>
        {comment.content ?? ''}
      </Text>
      <ImageListPanel attachmentList={comment.attachment} containerStyle={styles.pictures} />
      <View style={styles.status}>
        {isAnswered ? (
          <>
            <Text style={styles.label}>{i18nKeys.COMMENT_LABEL_REPLY}</Text>
            <Text ignoreLineBreak numberOfLines={1} style={styles.reply}>
              {comment.response?.text ?? ''}
            </Text>
          </>
        ) : (
          <Text style={styles.waiting}>{i18nKeys.COMMENT_TEXT_NOT_REPLY}</Text>
        )}
      </View>
    </>
  );
}

const STAMP_WIDTH = 50;

const styles = StyleSheet.create({
  besideStamp: { paddingRight: STAMP_WIDTH + 8 },
  place: { marginTop: 2, color: colors.text.secondary, fontSize: font.size.s },
  stamp: {
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: STAMP_WIDTH,
    height: 40,
    overflow: 'hidden',
  },
  tag: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginTop: 8,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 20,
    backgroundColor: colors.text.tip2,
  },
  topic: { color: colors.text.inverse, fontSize: font.size.s, fontWeight: font.weight.bold },
  content: { marginTop: 8 },
  pictures: { marginTop: 8 },
  status: {
    flexDirection: 'row',
    gap: 8,
    marginTop: 10,
    paddingTop: 8,
    borderTopWidth: 1,
    // Shows on the blue of a card that waits, too.
    borderTopColor: adjustOpacity(colors.line.black, '1E'),
  },
  label: { color: colors.text.third },
  reply: { flex: 1 },
  waiting: { flex: 1, textAlign: 'right' },
});
