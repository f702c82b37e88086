import { StyleSheet } from 'react-native';
import { ListItem } from '@/components/ListItem';
import type { HealthRow } from '../types';
import { ListTitleItem } from './ListTitleItem';
import { SubtitleElement } from './SubtitleElement';

interface RenderListItemProps {
  item: HealthRow;
  canGoLeaveDetail: boolean;
  showSwimPool: boolean;
}

/** How one kid is. */
export const RenderListItem = ({ item, canGoLeaveDetail, showSwimPool }: RenderListItemProps) => (
  <ListItem
    item={item}
    itemWrapperStyle={styles.card}
    subtitleElement={item.id ? <SubtitleElement row={item} showSwimPool={showSwimPool} /> : null}
    titleElement={<ListTitleItem canGoLeaveDetail={canGoLeaveDetail} row={item} />}
  />
);

// The list brings the distances.
const styles = StyleSheet.create({ card: { marginBottom: 0 } });
