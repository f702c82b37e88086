import { useDraft } from '@/components/form';
import { useRouteParams } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { useTask } from '../queries';
import { createTaskForm, toForwardForm, toTaskForm } from './taskForm';
import { useRelatedItem } from './useRelatedItem';

/** The form of a task, with what the editor was opened with below what is typed. */
export function useTaskForm() {
  const { taskId, forward, fromRelatedInfo } = useRouteParams<'taskUpsert'>();
  const translate = useTranslate();
  const { data: task, isFetching } = useTask(taskId);
  const relatedItem = useRelatedItem(fromRelatedInfo);

  function getRecord() {
    if (task) return toTaskForm(task);
    if (forward) return toForwardForm(forward, translate(forward.Creator.StaffName));
    return { ...createTaskForm(fromRelatedInfo !== undefined), relatedItem };
  }
  const { draft: form, change } = useDraft(getRecord(), {
    title: i18nKeys.QK_TASK,
    asks: 'always',
  });
  return { form, change, task, isFetching };
}
