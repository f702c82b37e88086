import { service } from '@/core/http';
import type {
  PreferenceLeave,
  PreferenceReply,
  PreferenceTimeEntry,
  ShiftPreferenceMonth,
  ShiftPreferenceOption,
  YearMonth,
} from './types';

const teacher = service('teacherV2');
const preference = 'teacher-shift/preference/zt';

export const getTeacherShiftPreferenceList = (year: number, month: number) =>
  teacher.search<ShiftPreferenceMonth>(`${preference}/query`, { year, month });

export const getTeacherShiftPreferenceOptionList = () =>
  teacher.get<ShiftPreferenceOption[]>(`${preference}/teacher-option`);

export const saveTeacherShiftPreferenceOptionList = (options: ShiftPreferenceOption[]) =>
  teacher.reply.post<unknown>(`${preference}/teacher-option`, options);

// A refusal is an answer of these: each has its own texts for it.
const post = (path: string, body: unknown) =>
  teacher.reply.post<PreferenceReply | null>(`${preference}/${path}`, body);
const remove = (path: string) =>
  teacher.reply.delete<PreferenceReply | null>(`${preference}/${path}`);

export const submitTeacherShiftPreference = (month: YearMonth) => post('submit', month);
export const cancelTeacherShiftPreference = (month: YearMonth) => post('cancel', month);

export const batchSaveTeacherShiftPreferenceTime = (
  month: YearMonth & { detailList: PreferenceTimeEntry[] },
) => post('batch-set/time', month);

export const saveTeacherShiftPreferenceTime = (entry: PreferenceTimeEntry) => post('time', entry);
/** The day, "yyyy-MM-dd". */
export const deleteTeacherShiftPreferenceTime = (date: string) => remove(`time/${date}`);

export const saveTeacherShiftPreferenceLeave = (leave: PreferenceLeave) => post('leave', leave);
export const deleteTeacherShiftPreferenceLeave = (date: string) => remove(`leave/${date}`);
