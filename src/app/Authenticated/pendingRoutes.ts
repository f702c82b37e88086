import type { RouteName } from '@/core/navigation';

interface PendingRoutes {
  teacherApplyManage: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends PendingRoutes {
    rootTabs: { screen: RouteName } | undefined;
    demo: undefined;
  }
}

/** Screens that do not exist yet; each leaves both lists with the feature that brings it. */
export const pendingRoutes: RouteName[] = [
  'teacherApplyManage',
  'teacherApplyDetail',
];
