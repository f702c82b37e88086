import { sealUrl } from '../pictures.ts';
import { workYearOf } from './dates.ts';
import type { Teacher } from './teachers.ts';
import { createWorksSetting } from './worksSetting.ts';

const allMenus = (
  'Leave Comment Notice Moment Record Apply Punch Health QKFileBox TeacherPunch ' +
  'TeacherPunchManage TeacherAttendance TeacherApplyManage TeacherShiftPreference ContactBook'
).split(' ');

function switches(off: string[]) {
  return Object.fromEntries(
    allMenus.map((menu) => [`allow${menu}`, off.includes(menu) ? 0 : 1] as const),
  );
}

export function createInstitutions(today: Date) {
  const workYear = workYearOf(today);
  const years = { workYear, startYear: workYear - 3, maxYear: workYear + 1 };
  const common = {
    ...years,
    logo: '',
    isGakuhi: false,
    hideInfZt: false,
    isOpenIpLimit: false,
    /** What the check of the sender's address answers while it is limited. */
    isAddressAllowed: true,
    switches: switches([]),
    leaveOption: {
      isOpenBusFunc: true,
      isOpenToukouennInZT: true,
      isPunchWhenToukouenn: true,
      isContactWhenToukouenn: false,
    },
    worksSetting: createWorksSetting(),
    colors: { eventColor: 6, weekendColor: 0, isEnrollDay: true, enrollColor: 5 },
  };
  return [
    {
      ...common,
      id: 301,
      code: 1203,
      shortName: 'ひだまりこども園',
      type: 811,
      branch: 1,
      functions: ['chat', 'help', 'zazerez', 'buspro', 'applyvideo', 'notice', 'calendar', 'levy'],
    },
    {
      ...common,
      id: 302,
      code: 1204,
      shortName: 'みなと保育所',
      type: 812,
      branch: 2,
      isOpenIpLimit: true,
      hideInfZt: true,
      functions: ['help', 'notice'],
      worksSetting: { ...createWorksSetting(), facePunch: false, punchMode: 1 },
      switches: switches(['Moment', 'Apply', 'TeacherShiftPreference']),
      leaveOption: { ...common.leaveOption, isOpenBusFunc: false },
    },
    {
      ...common,
      id: 303,
      code: 0,
      shortName: 'もりのわ幼稚園',
      type: 810,
      branch: 3,
      isGakuhi: true,
      functions: ['chat'],
      colors: { eventColor: 2, weekendColor: 1, isEnrollDay: false, enrollColor: 3 },
    },
  ];
}

export type Institution = ReturnType<typeof createInstitutions>[number];

/** One principal for each year that an institution holds. */
export function createPrincipals(institutions: Institution[], teachers: Teacher[]) {
  return institutions.flatMap(({ id: institutionId, startYear, maxYear }) => {
    const leader = teachers.find((teacher) => teacher.institutionId === institutionId);
    const principal = leader?.name ?? '';
    const principalChopUrl = sealUrl(principal);
    return Array.from({ length: maxYear - startYear + 1 }, (_, index) => {
      return { institutionId, year: startYear + index, principal, principalChopUrl };
    });
  });
}
