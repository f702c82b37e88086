import { StyleSheet } from 'react-native';
import { KidAvatar } from '@/components/KidAvatar';
import { ListItem } from '@/components/ListItem';
import { colors } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import type { CommentRecord } from '@/core/records/comments';
import { ContentItem } from './ContentItem';
import { DateCapItem } from './DateCapItem';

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
  waiting: { backgroundColor: colors.background.blueItem },
});
