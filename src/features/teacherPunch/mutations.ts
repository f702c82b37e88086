import { Module, Operation } from '@/common/bizLog';
import { TeacherPunchMethod, type TeacherPunchActionTypeEnum } from '@/common/constant';
import { getDateStrForUI } from '@/common/dates';
import {
  type MutationOptions,
  noCacheQueryKeys,
  outcomeUnder,
  RESULT_LABEL,
  useMutation,
} from '@/core/query';
import { i18nKeys } from '@/i18n';
import { checkQrCode, doTodayTeacherPunch } from './api';
import type { QrCodeCheckResult } from './types';

const { teacherPunch, teacherPunchManage } = noCacheQueryKeys;

/** Why a punch is refused. */
const ERR_MSG_KEY_MAPPING: Record<string, string> = {
  PUNCH_HAS_EXISTS: i18nKeys.TEACHER_PUNCH_ALREADY_EXISTS,
  GET_LOCATION_FAILED: i18nKeys.TEACHER_PUNCH_GET_LOCATION_FAILED,
};

/** Every list in which a punch shows, whoever's and of whatever day. */
const punchLists = [
  teacherPunch.getOneDayTeacherPunch.toKey(),
  teacherPunch.getTeacherMonthlyPunchList.toKey(),
  teacherPunchManage.getTeacherDailyPunchList.toKey(),
];

interface Punch {
  action: TeacherPunchActionTypeEnum;
  actionName: string;
  /** Who punches; without an id it is the signed-in teacher. */
  teacherId?: number;
  teacherName: string;
}

/** Punches now, and writes in the operation log who has done what. */
export const usePunch = (
  method: TeacherPunchMethod,
  onPunchSuccess?: (action: TeacherPunchActionTypeEnum) => void,
) =>
  useMutation(
    ({ action, teacherId }: Punch) =>
      doTodayTeacherPunch({ punchOperationMethod: method, punchActionType: action, teacherId }),
    {
      title: i18nKeys.QK_TEACHER_PUNCH,
      refusals: ERR_MSG_KEY_MAPPING,
      refreshes: punchLists,
      log: ({ actionName, teacherName }) => ({
        module: Module.teacherPunch,
        operation: Operation.add,
        content: {
          操作: method === TeacherPunchMethod.Qrcode ? 'QRCode打刻' : '顔認証',
          教職員名: teacherName,
          日付: getDateStrForUI(new Date()),
          打刻類型: actionName,
        },
        outcome: outcomeUnder(
          RESULT_LABEL,
          (_, { msgKey = '' }) => `失敗: ${ERR_MSG_KEY_MAPPING[msgKey] ?? ''}`,
        ),
      }),
      onSuccess: (_, { action }) => onPunchSuccess?.(action),
    },
  );

export const useCheckQrCode = (options: MutationOptions<QrCodeCheckResult, string, unknown>) =>
  useMutation(checkQrCode, { isReading: true, ...options });
