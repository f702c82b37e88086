import { useState } from 'react';
import { type SelectedCoc, SingleClassSelector } from '@/components/selectors/ClassSelector';
import { useNoticeLabelsQuery, useNoticeList } from '../queries';
import type { NoticeListTabKeyEnum } from '../tabs';
import { useNoticeGuide } from '../useNoticeGuide';
import { NoticeFlatList } from './NoticeFlatList';

interface NoticeTabViewProps {
  tabKey: NoticeListTabKeyEnum;
  /** Whether it is the tab in sight. */
  isCurrent: boolean;
  overdueIds?: readonly number[];
}

/** The notices of one status, of a class, a club or everybody. */
export function NoticeTabView({ tabKey, isCurrent, overdueIds }: NoticeTabViewProps) {
  const { TourGuideZone } = useNoticeGuide();
  const [selected, setSelected] = useState<SelectedCoc>();
  const { refresh, ...list } = useNoticeList(tabKey, selected, overdueIds);
  const { refetch: refetchLabels } = useNoticeLabelsQuery();

  function refreshAll() {
    void refetchLabels();
    return refresh();
  }
  return (
    <>
      <TourGuideZone active={isCurrent} id="class">
        <SingleClassSelector onOk={setSelected} />
      </TourGuideZone>
      {selected && (
        <NoticeFlatList {...list} isGuided={isCurrent} refresh={refreshAll} tabKey={tabKey} />
      )}
    </>
  );
}
