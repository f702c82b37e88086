import { StyleSheet } from 'react-native';
import { keyExtractor, List } from '@/components/List';
import { column } from '@/components/tokens';
import { useCommentRelationList } from '../queries';
import { CommentRelationItem } from './CommentRelationItem';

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

const styles = StyleSheet.create({
  rows: { ...column.page, paddingHorizontal: 16, paddingVertical: 12 },
});
