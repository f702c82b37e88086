import { CommonActions } from '@react-navigation/native';
import { useTellMissing } from '@/components/alerts';
import { byLink, getRouteByName } from '@/components/goBack';
import { useNavigation } from '@/core/navigation';
import { changeLists, useInvalidateTaskListQueries } from './cache';

/** Leads away from a task that is gone, over every screen that stands on it. */
export function useLeaveTask() {
  const navigation = useNavigation();
  return () => {
    // Without its parameters the search would go on in another list.
    const search = getRouteByName(navigation, 'taskSearch');
    const { name, params } = search ?? { name: 'rootTabs', params: undefined };
    // Whoever is writing an answer is asked first, as before a link.
    navigation.dispatch(byLink(CommonActions.navigate(name, params, { pop: true })));
  };
}

/** What happens when somebody has deleted the task meanwhile. */
export function useOnTaskNotExist(taskId: string | undefined) {
  const invalidateLists = useInvalidateTaskListQueries();
  const tell = useTellMissing(undefined, { onOk: useLeaveTask() });
  return () => {
    if (!taskId) return;
    changeLists((pages) => {
      pages.list = pages.list.filter(({ _id }) => _id !== taskId);
    });
    // Without the task the pages that are loaded end one short, which would pass for the end of the list.
    invalidateLists();
    tell();
  };
}
