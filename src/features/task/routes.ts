import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';
import type { TaskTab } from './tabs';
import type { RelatedItemSource, TaskForwardInfo, TaskStaffRef, TaskType } from './types';

declare module '@/core/navigation' {
  interface Routes {
    task: undefined;
    taskSearch: { currentTab: TaskTab };
    taskReply: { taskId: string; toStaff?: TaskStaffRef; replyId?: string };
    taskDetail: { taskId: string; taskType: TaskType };
    /** Edits a task, forwards one or writes a new one, also about another record. */
    taskUpsert:
      | { taskId?: string; forward?: TaskForwardInfo; fromRelatedInfo?: RelatedItemSource }
      | undefined;
  }
}

/** Also one of the bottom tabs. */
export const Task = lazyScreen(() => import('./screens/Task').then(({ Task }) => Task));

export const TaskDetail = lazyScreen(() =>
  import('./screens/TaskDetail').then(({ TaskDetail }) => TaskDetail),
);

export const TaskRoutes: RouteEntry[] = [
  { name: 'task', component: Task },
  {
    name: 'taskSearch',
    component: lazyScreen(() =>
      import('./screens/TaskSearch').then(({ TaskSearch }) => TaskSearch),
    ),
  },
  {
    name: 'taskReply',
    component: lazyScreen(() => import('./screens/TaskReply').then(({ TaskReply }) => TaskReply)),
  },
  { name: 'taskDetail', component: TaskDetail },
  {
    name: 'taskUpsert',
    getId: ({ params }) => JSON.stringify(params ?? {}),
    component: lazyScreen(() =>
      import('./screens/TaskUpsert').then(({ TaskUpsert }) => TaskUpsert),
    ),
  },
];
