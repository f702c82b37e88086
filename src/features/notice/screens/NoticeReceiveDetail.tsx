import { useState } from 'react';
import { Dropdown } from '@/components/Dropdown';
import { keyExtractor, List } from '@/components/List';
import { Page } from '@/components/Page';
import { useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { ReceiveListItem } from '../components/ReceiveListItem';
import { ReceiveSummary } from '../components/ReceiveSummary';
import { useReceiveList } from '../queries';
import {
  getReceiveListWithPhone,
  isShown,
  type NoticeReceiveSealFilter,
  SEAL_FILTERS,
} from '../receivers';
import { useNoticeCtx } from '../useNoticeCtx';

/** Whose guardians have read the notice, with the phone numbers of those who have not. */
export function NoticeReceiveDetail() {
  const { noticeDetail } = useRouteParams<'noticeReceiveDetail'>();
  const { hideInfZt } = useNoticeCtx();
  const [filter, setFilter] = useState<NoticeReceiveSealFilter>('all');
  const query = useReceiveList({ noticeId: noticeDetail.id });
  const rows = getReceiveListWithPhone(noticeDetail, query.data ?? []);
  return (
    <Page
      isScrolling={false}
      rightComponent={
        <Dropdown data={SEAL_FILTERS} onItemPress={({ value }) => setFilter(value)} />
      }
      title={i18nKeys.NOTICE_RECEIVE_DETAIL_TITLE}
    >
      <List
        ListHeaderComponent={<ReceiveSummary notice={noticeDetail} />}
        data={rows.filter((row) => isShown(row, filter))}
        keyExtractor={(_, index) => keyExtractor(index)}
        query={query}
        renderItem={({ item }) => <ReceiveListItem detail={item} hideInfZt={hideInfZt} />}
      />
    </Page>
  );
}
