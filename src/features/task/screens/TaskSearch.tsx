import { useState } from 'react';
import { SearchPage } from '@/components/SearchPage';
import { useRouteParams } from '@/core/navigation';
import { TaskFlatList } from '../components/board/TaskFlatList';

/** Looks for a word in one of the board's lists. */
export function TaskSearch() {
  const { currentTab } = useRouteParams<'taskSearch'>();
  const [keyword, setKeyword] = useState('');
  return (
    <SearchPage onSearch={setKeyword}>
      <TaskFlatList currentTab={currentTab} keyword={keyword} />
    </SearchPage>
  );
}
