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
    subtitleElement={item.id ? <SubtitleElement row={item} showSwimPool={showSwimPool} /> : null}
    titleElement={<ListTitleItem canGoLeaveDetail={canGoLeaveDetail} row={item} />}
  />
);
