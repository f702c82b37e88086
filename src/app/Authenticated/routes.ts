import type { RouteEntry, RouteName } from '@/core/navigation';
import { ApplyRoutes } from '@/features/apply/routes';
import { AttendanceRoutes } from '@/features/attendance/routes';
import { BusRoutes } from '@/features/bus/routes';
import { CalendarRoutes } from '@/features/calendar/routes';
import { CommentRoutes } from '@/features/comment/routes';
import { ContactBookRoutes } from '@/features/contactBook/routes';
import { DaycareRoutes } from '@/features/daycare/routes';
import { Demo } from '@/features/demo';
import { QKFileBoxRoutes } from '@/features/fileBox/routes';
import { ViewerRoutes } from '@/features/files/routes';
import { HealthRoutes } from '@/features/health/routes';
import { HomeRoutes } from '@/features/home/routes';
import { KidsRoutes } from '@/features/kids/routes';
import { LeaveRoutes } from '@/features/leave/routes';
import { MomentRoutes } from '@/features/moment/routes';
import { NoticeRoutes } from '@/features/notice/routes';
import { PunchRoutes } from '@/features/punch/routes';
import { RecordRoutes } from '@/features/record/routes';
import { TaskRoutes } from '@/features/task/routes';
import { TeacherApplyManageRoutes } from '@/features/teacherApplyManage/routes';
import { TeacherAttendanceRoutes } from '@/features/teacherAttendance/routes';
import { TeacherFaceRoutes } from '@/features/teacherFace/routes';
import { TeacherPunchRoutes } from '@/features/teacherPunch/routes';
import { TeacherPunchManageRoutes } from '@/features/teacherPunchManage/routes';
import { TeacherShiftPreferenceRoutes } from '@/features/teacherShiftPreference/routes';
import { UserRoutes } from '@/features/user/routes';
import { RootTabs } from '../RootTabs';

declare module '@/core/navigation' {
  interface Routes {
    rootTabs: { screen: RouteName } | undefined;
    demo: undefined;
  }
}

export const routes: RouteEntry[] = [
  { name: 'rootTabs', component: RootTabs },
  ...ViewerRoutes,
  ...HomeRoutes,
  ...CalendarRoutes,
  ...TaskRoutes,
  ...UserRoutes,
  ...TeacherFaceRoutes,
  ...AttendanceRoutes,
  ...BusRoutes,
  ...NoticeRoutes,
  ...MomentRoutes,
  ...PunchRoutes,
  ...CommentRoutes,
  ...HealthRoutes,
  ...KidsRoutes,
  ...RecordRoutes,
  ...ApplyRoutes,
  ...LeaveRoutes,
  ...DaycareRoutes,
  ...QKFileBoxRoutes,
  ...TeacherPunchRoutes,
  ...TeacherAttendanceRoutes,
  ...TeacherPunchManageRoutes,
  ...TeacherApplyManageRoutes,
  ...TeacherShiftPreferenceRoutes,
  ...ContactBookRoutes,
  { name: 'demo', component: Demo },
];
