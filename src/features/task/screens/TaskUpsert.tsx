import { useRef } from 'react';
import { useAlert } from '@/components/alerts';
import { useAskBeforeLeaving } from '@/components/form';
import { Page } from '@/components/Page';
import { RightComponent } from '@/components/ScreenHeader';
import type { SelectedTeachersHandle } from '@/components/selectors/TeacherSelectors';
import { useRouteParams } from '@/core/navigation';
import { useTeacherListQuery, useTeacherTeamListQuery } from '@/core/records/staff';
import { useTeacherQuery } from '@/core/teacher';
import { AttactmentsOperation, useConfirmSave, useTaskAttachments } from '@/features/attachments';
import { i18nKeys } from '@/i18n';
import { BusyLine } from '../components/editor/BusyLine';
import { RecallButton } from '../components/editor/RecallButton';
import { TaskContentField } from '../components/editor/TaskContentField';
import { TaskOptions } from '../components/editor/TaskOptions';
import { TaskReceivers } from '../components/editor/TaskReceivers';
import { TaskSubject } from '../components/editor/TaskSubject';
import { useBuildTask } from '../form/useBuildTask';
import { useTaskForm } from '../form/useTaskForm';
import { useDeleteTask, useSaveTask } from '../mutations/tasks';

/** Writes a task, also about another record or out of another task, or changes an own one. */
export function TaskUpsert() {
  const { taskId, forward, fromRelatedInfo } = useRouteParams<'taskUpsert'>();
  const { form, dispatch, task, isFetching } = useTaskForm();
  const { selected, toType, fileOperating } = form;
  const { attachments, sendTaskEmail } = selected;
  const receivers = useRef<SelectedTeachersHandle>(null);

  const alert = useAlert();
  const buildTask = useBuildTask(taskId);
  const save = useSaveTask(fromRelatedInfo);
  const recall = useDeleteTask(taskId, task);
  const files = useTaskAttachments({ attachments, dispatch });
  const askBeforeLeaving = useAskBeforeLeaving(i18nKeys.QK_TASK, files.cancel);
  const confirmSave = useConfirmSave(i18nKeys.QK_TASK, attachments);
  const { isLoading: isTeacherLoading } = useTeacherQuery();
  const { isLoading: isStaffLoading } = useTeacherListQuery();
  const { isLoading: isTeamLoading } = useTeacherTeamListQuery();
  const isBusy = isFetching || isTeacherLoading || isStaffLoading;

  function send() {
    const chosen = receivers.current?.getSelectedTeacher() ?? [];
    const isNobodyChosen = toType === 'team' ? selected.teamList.length === 0 : chosen.length === 0;
    const refuse = (message: string) => alert({ title: i18nKeys.QK_SAVE, message });

    if (selected.content.trim() === '') refuse(i18nKeys.TASK_MESSAGE_CONTENT_EMPTY);
    else if (isNobodyChosen) refuse(i18nKeys.TASK_MESSAGE_TASK_NO_TARGET_SELECTED);
    else if (chosen.length === 0) refuse(i18nKeys.TASK_NO_STAFF_IN_STAFF_GROUP_MSG);
    else save.mutate({ task: buildTask(form, chosen), attachments, isMailSent: sendTaskEmail });
  }

  return (
    <Page
      column="form"
      disabledGoBack={isBusy || save.isLoading || recall.isLoading}
      isSaving={save.isLoading || recall.isLoading}
      onGoBackPress={askBeforeLeaving}
      rightComponent={
        <RightComponent
          disabled={isBusy || isTeamLoading || recall.isLoading || fileOperating}
          loading={save.isLoading}
          onPress={() => confirmSave(send)}
          title={taskId ? i18nKeys.QK_BUTTON_SAVE : i18nKeys.QK_BUTTON_SEND}
        />
      }
      title={i18nKeys.TASK_TITLE_CREATE_NOTIFY}
    >
      <BusyLine isBusy={isBusy} />
      <TaskSubject relatedItem={selected.relatedItem} />
      <TaskReceivers ref={receivers} dispatch={dispatch} form={form} />
      <TaskContentField disabled={isBusy} dispatch={dispatch} form={form} />
      <AttactmentsOperation
        attachments={attachments}
        deleteCompletely={!taskId && !forward}
        disabled={isBusy}
        dispatch={dispatch}
        isUploading={files.isUploading}
        onAddFileBoxFiles={files.addFileBoxFiles}
        onAddLocalFiles={(picked) => void files.addLocalFiles(picked)}
      />
      <TaskOptions
        disabled={isBusy}
        dispatch={dispatch}
        form={form}
        hasMail={!fromRelatedInfo}
        hasMarkDone={!taskId && !forward && !fromRelatedInfo}
      />
      {taskId && (
        <RecallButton
          disabled={isBusy}
          loading={recall.isLoading}
          message={i18nKeys.TASK_MESSAGE_DELETE_TASK_CONFIRM}
          onConfirm={recall.mutate}
        />
      )}
    </Page>
  );
}
