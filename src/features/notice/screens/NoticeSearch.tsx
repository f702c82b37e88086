import { useState } from 'react';
import { SearchPage } from '@/components/SearchPage';
import { useRouteParams } from '@/core/navigation';
import { NoticeFlatList } from '../components/NoticeFlatList';
import { useNoticeSearch } from '../queries';
import { getStatusByTabKey } from '../tabs';

/** Searches the notices of the tab from which it was opened. */
export function NoticeSearch() {
  const { tabKey } = useRouteParams<'noticeSearch'>();
  const [keyword, setKeyword] = useState('');
  const found = useNoticeSearch(keyword, getStatusByTabKey(tabKey));
  return (
    <SearchPage onSearch={setKeyword}>
      <NoticeFlatList {...found} tabKey={tabKey} />
    </SearchPage>
  );
}
