import { enumeration, type EnumValue } from '../enumeration';
import { namespace } from '../namespace';

export const InstitutionTypeEnum = enumeration({
  幼稚園: 810,
  認定こども園: 811,
  保育所: 812,
  その他: 813,
});
export type InstitutionTypeEnum = EnumValue<typeof InstitutionTypeEnum>;

export const INSTITUTION_TYPE = namespace<Record<number, string>>({
  810: '幼稚園',
  811: '認定こども園',
  812: '保育所',
  813: 'その他',
});

export const AccessStatus = enumeration({ Normal: 0, Stop: 1 });

/** The service's client programs; this one is ZT. */
export const ClientType = namespace({
  ZTS: 'ZTS',
  ZWS: 'ZWS',
  ZP: 'ZP',
  ZT: 'ZT',
  ZMS: 'ZMS',
  ZPS: 'ZPS',
} as const);

export const DeviceType = enumeration({ Android: 0, IOS: 1, Web: 2 });
export type DeviceType = EnumValue<typeof DeviceType>;

const supportTeacherTypes: readonly number[] = [2, 3, 4, 5, 6];
const schoolTeacherTypes: readonly number[] = [0, 1];

export const TeacherType = enumeration(
  {
    Normal: 0,
    Administrator: 1,
    TSSupport: 2,
    QKBusiness: 3,
    QKImport: 4,
    Agent: 5,
    AgentSupport: 6,
  },
  {
    supportTeacherTypes,
    schoolTeacherTypes,
    isSupportTeacher: (type: number) => supportTeacherTypes.includes(type),
    isSchoolTeacher: (type: number) => schoolTeacherTypes.includes(type),
  },
);
export type TeacherType = EnumValue<typeof TeacherType>;

/** The course types of clubs. */
export const ClubTypes = enumeration({
  Bus: 0,
  ExtendDaycare: 1,
  Classroom: 2,
  Other: 3,
  YearCourse: 4,
  Application: 5,
});
export type ClubTypes = EnumValue<typeof ClubTypes>;

/** The kinds of the institution's master data. */
export const MasterType = namespace({
  続柄: 'relation',
  自治体区分: 'jititaikubun',
  認定区分: 'ninteikubun',
} as const);
