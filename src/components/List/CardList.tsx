import { StyleSheet, View } from 'react-native';
import { column } from '@/components/tokens';
import { useIsWide } from '@/components/useIsWide';
import { List, type ListProps } from './List';

/** A list of cards: two beside each other where there is room, but a single one by itself. */
export function CardList<Item>({ data, renderItem, ...props }: ListProps<Item>) {
  const columns = useIsWide() ? 2 : 1;
  const isSpread = columns === 1 || data?.length === 1;
  return (
    <List
      {...props}
      data={data}
      // The rows of one form have other heights than those of the other.
      key={columns}
      numColumns={columns}
      overrideItemLayout={(layout) => {
        if (isSpread) layout.span = columns;
      }}
      renderItem={(info) => (
        <View
          style={[
            styles.card,
            isSpread ? column.page : info.index % 2 ? styles.right : styles.left,
          ]}
        >
          {renderItem?.(info)}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingBottom: 12 },
  left: { paddingRight: 6 },
  right: { paddingLeft: 6 },
});
