import { useEffect, useEffectEvent, useReducer } from 'react';
import { useRouteParams } from '@/core/navigation';
import { useTranslate } from '@/i18n';
import { useTask } from '../queries';
import { createTaskForm, taskReducer } from './taskReducer';
import { useCreateRelatedItemBy } from './useCreateRelatedItemBy';

/** The form of a task, filled from what the editor was opened with. */
export function useTaskForm() {
  const { taskId, forward, fromRelatedInfo } = useRouteParams<'taskUpsert'>();
  const translate = useTranslate();
  const [form, dispatch] = useReducer(taskReducer, fromRelatedInfo !== undefined, createTaskForm);

  const { data: task, isFetching } = useTask(taskId, {
    onSuccess(payload) {
      if (payload) dispatch({ type: 'initTaskDetail', payload });
    },
  });
  const fillFromKnown = useEffectEvent(() => {
    if (task) dispatch({ type: 'initTaskDetail', payload: task });
  });
  useEffect(() => fillFromKnown(), []);

  const fillForwarded = useEffectEvent(() => {
    if (!forward) return;
    const Creator = { ...forward.Creator, StaffName: translate(forward.Creator.StaffName) };
    dispatch({ type: 'initForwardTaskDetail', payload: { ...forward, Creator } });
  });
  useEffect(() => fillForwarded(), [forward]);

  useCreateRelatedItemBy(fromRelatedInfo, (payload) =>
    dispatch({ type: 'setRelatedItem', payload }),
  );
  return { form, dispatch, task, isFetching };
}

export type TaskDispatch = ReturnType<typeof useTaskForm>['dispatch'];
