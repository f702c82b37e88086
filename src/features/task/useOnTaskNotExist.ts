import { useTellMissing } from '@/components/alerts';
import { getRouteByName } from '@/components/goBack';
import { type Routes, useNavigation } from '@/core/navigation';
import { useQueryClient } from '@/core/query';
import { changeLists, useInvalidateTaskListQueries } from './cache';

/** What happens when somebody has deleted the task meanwhile. */
export function useOnTaskNotExist(taskId: string | undefined) {
  const client = useQueryClient();
  const navigation = useNavigation();
  const invalidateLists = useInvalidateTaskListQueries();

  function leave() {
    const search = getRouteByName(navigation, 'taskSearch');
    // Without its parameters the search would go on in another list.
    if (search) navigation.navigate('taskSearch', search.params as Routes['taskSearch']);
    else navigation.navigate('rootTabs');
  }

  const tell = useTellMissing(undefined, { onOk: leave });
  return () => {
    if (!taskId) return;
    changeLists(client, (pages) => {
      pages.list = pages.list.filter(({ _id }) => _id !== taskId);
    });
    // Without the task the pages that are loaded end one short, which would pass for the end of the list.
    invalidateLists();
    tell();
  };
}
