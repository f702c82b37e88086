import type { RelatedItemSource, TaskForwardInfo, TaskStaffRef, TaskType } from './types';

declare module '@/core/navigation' {
  interface Routes {
    task: undefined;
    taskSearch: { currentTab: 'in' | 'out' | 'favorite' };
    taskReply: { taskId: string; toStaff?: TaskStaffRef; replyId?: string };
    taskDetail: { taskId: string; taskType: TaskType };
    /** Edits a task, forwards one or writes a new one, also about another record. */
    taskUpsert:
      | { taskId?: string; forward?: TaskForwardInfo; fromRelatedInfo?: RelatedItemSource }
      | undefined;
  }
}
