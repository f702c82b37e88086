import type { DaycareStageKey } from '@/common/constant';
import { type Sent, service } from '@/core/http';
import { getKidById } from '@/core/records/kids';
import { KidDetailType } from '@/features/kids';
import type {
  DaycareDays,
  DaycareInputHistory,
  DaycareListCondition,
  DaycareListItem,
  DaycareModel,
  DaycarePasswordSetting,
  DaycareStageSetting,
  DaycareStateSummary,
  DaycareTemplate,
  InputType,
  KidAttendanceMemo,
  TeacherChop,
} from './types';

const teaching = service('teaching');
const teachingV2 = service('teachingV2');

/** Pages count from 0. */
export const getDaycareList = (
  { classIds, daycareState, keyword }: DaycareListCondition,
  pageNum: number,
  pageSize: number,
) =>
  teachingV2.search<DaycareListItem[]>('daycare/zt/list', {
    pageNum,
    pageSize,
    classIds,
    keyword,
    daycareState,
  });

export const getDaycareSummary = (classIds: number[]) =>
  teaching.getBody<DaycareStateSummary>(
    `daycare/state/statistics?classIds=${classIds.join('&classIds=')}`,
  );

/** Nothing else of the reply may be kept: the answer is stored on the device. */
export async function getDaycarePassword(): Promise<DaycarePasswordSetting> {
  const setting = await teaching.get<Record<keyof DaycarePasswordSetting, unknown>>(
    'daycare/setting/password',
  );
  return { isViewCheck: Boolean(setting.isViewCheck), isEditCheck: Boolean(setting.isEditCheck) };
}

/** True when the password is right. */
export async function checkDaycarePassword(password: string, type: 'viewing' | 'editing') {
  const body = { password, type };
  const reply = await teaching.reply.post<{ data?: unknown } | null>(
    'daycare/setting/password',
    body,
  );
  return Boolean(reply?.data);
}

export const getDaycareSettingStage = (year?: number) =>
  teaching.get<DaycareStageSetting[]>('daycare/setting/stage', { params: { year } });

type SentRecord = Sent<DaycareModel, keyof DaycareDays>;

/** Those of all years; none of a kid that is gone. */
export async function getKidDaycareList(kidId: number): Promise<DaycareModel[]> {
  const type = KidDetailType.所有年度的指導要録;
  const kid = await getKidById<typeof type, SentRecord>(kidId, type, 0);
  return (kid?.dayCareList ?? []).map((record) => ({
    ...record,
    schoolDayCount: record.schoolDayCount ?? 0,
    attendanceCount: record.attendanceCount ?? 0,
    absenceCount: record.absenceCount ?? 0,
  }));
}

export const updateKidDaycare = (model: DaycareModel) => teaching.put('daycare/kid4zt', model);

export const deleteDaycareStage = (kidId: number, year: number, stage: DaycareStageKey) =>
  teaching.delete('daycare/stage/remove', { params: { kidId, year, stage } });

/** Whether the kid may get a record of the stage. */
export async function checkAllowCreate(kidId: number, stageKey: DaycareStageKey) {
  const params = { kidId, state: stageKey };
  const body = await teaching.reply.get<{ isAllowCreate?: unknown } | null>('daycare/check/kid', {
    params,
  });
  return Boolean(body?.isAllowCreate);
}

/** What the record of that year says about the kid's growth. */
export async function getKidRelatedInfo(params: { kidId: number; year: number }) {
  const body = await teaching.reply.get<{ kidRelated?: string | null } | null>(
    'daycare/kidRelated',
    { params },
  );
  return body?.kidRelated;
}

export async function getAttendanceMemoList(kidIds: number[], year: number) {
  type Reply = KidAttendanceMemo[] | null;
  return (await teachingV2.search<Reply>('daycare/syncAttendanceMemo', { kidIds, year })) ?? [];
}

export const getTeacherChopList = async () =>
  (await teaching.get<{ teachers: TeacherChop[] }>('getTeacherChop')).teachers;

export const getDaycareInputHistoryList = (teacherId: number) =>
  teaching.get<DaycareInputHistory[]>(`daycare/kid4zt/input/${teacherId}`);

export const getDaycareTeacherTemplateList = (type: InputType = 0) =>
  teaching.get<DaycareTemplate[]>('daycare/teacherTemplate', { params: { type } });

export const getInstitutionTemplate = (type: InputType) =>
  teaching.get<DaycareTemplate[]>('daycare/institutionTemplate', { params: { type } });

export const addDaycareTeacherTemplate = (type: InputType, code: number, content: string) =>
  teaching.post('daycare/teacherTemplate', { code, content, type }, { once: true });

export const updateDaycareTeacherTemplate = (
  id: number,
  type: InputType,
  code: number,
  content: string,
) => teaching.put('daycare/teacherTemplate', { id, code, content, type });

export const deleteDaycareTeacherTemplate = (id: number) =>
  teaching.delete(`daycare/teacherTemplate/${id}`);
