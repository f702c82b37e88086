import type { DaycareStageKey } from '@/common/constant';
import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';
import type { InputType } from './types';

declare module '@/core/navigation' {
  interface Routes {
    daycare: undefined;
    /** Without a stage it shows that of the work year. */
    daycareDetail: { kidId: number; stageKey?: DaycareStageKey };
    daycareUpdate: { kidId: number; stageKey: DaycareStageKey; daycareYear: number };
    /** Changes a template, or writes a new one with the code that it begins with. */
    teacherTemplate:
      | { inputType: InputType; templateId: number; maxCode?: undefined }
      | { inputType: InputType; templateId?: undefined; maxCode: number };
  }
}

export const DaycareDetail = lazyScreen(() =>
  import('./screens/DaycareDetail').then(({ DaycareDetail }) => DaycareDetail),
);

export const DaycareRoutes: RouteEntry[] = [
  {
    name: 'daycare',
    component: lazyScreen(() =>
      import('./screens/DaycareMain').then(({ DaycareMain }) => DaycareMain),
    ),
  },
  { name: 'daycareDetail', component: DaycareDetail },
  {
    name: 'daycareUpdate',
    component: lazyScreen(() =>
      import('./screens/UpdateDaycare').then(({ UpdateDaycare }) => UpdateDaycare),
    ),
  },
  {
    name: 'teacherTemplate',
    component: lazyScreen(() =>
      import('./screens/TeacherTemplate').then(({ TeacherTemplate }) => TeacherTemplate),
    ),
  },
];
