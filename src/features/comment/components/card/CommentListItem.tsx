import { StyleSheet, View } from 'react-native';
import { dateFormat, type DateLike, getWeek, isInvalidDate } from '@/common/dates';
import { DateIcon } from '@/components/Icon';
import { KidAvatar } from '@/components/KidAvatar';
import { ListItem } from '@/components/ListItem';
import { Text } from '@/components/Text';
import { font, colors } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import type { CommentRecord } from '@/core/records/comments';
import { formatBracketText } from '@/core/texts';
import { ContentItem } from './ContentItem';

/** The day and time above a card. */
function DateCapItem({ inputDate }: { inputDate?: DateLike }) {
  if (!inputDate || isInvalidDate(inputDate)) return null;
  return (
    <View style={styles.row}>
      <DateIcon inputDate={new Date(inputDate)} size={2 * font.size.l} />
      <View>
        <Text variant="note">
          {dateFormat(inputDate, 'yyyy/MM/dd') + formatBracketText(getWeek(inputDate)?.nameAlias)}
        </Text>
        <Text variant="note">{dateFormat(inputDate, 'HH:mm')}</Text>
      </View>
    </View>
  );
}

export function CommentListItem({ comment }: { comment: CommentRecord }) {
  const navigation = useNavigation();
  return (
    <ListItem
      capElement={<DateCapItem inputDate={comment.sendTime} />}
      hasOpacity
      item={comment}
      itemWrapperStyle={!comment.isResponse && styles.waiting}
      leftElement={
        <KidAvatar avatar={comment.kidAvatar} gender={comment.kidGender ?? undefined} size={40} />
      }
      onPress={({ id: commentId }) => navigation.navigate('commentDetail', { commentId })}
      titleElement={<ContentItem comment={comment} />}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  waiting: { backgroundColor: colors.background.blueItem },
});
