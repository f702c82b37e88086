import type { BizLogContent } from '@/common/bizLog';
import { i18nKeys } from '@/i18n';
import type { AdmitAction, TeacherAdmitResult } from '../types';

/** Why the service refused to decide, as text keys. */
const ERR_MSG_KEY_MAPPING = new Map<string, string>([
  ['APPLY_NOT_EXIST', i18nKeys.TEACHER_ATTENDANCE_APPLY_NOT_EXISTS],
  ['APPLY_HAS_BEEN_ADMITTED', i18nKeys.TEACHER_APPLY_MANAGE_HAS_BEEN_ADMITTED],
  ['APPLY_HAS_BEEN_REJECT', i18nKeys.TEACHER_APPLY_MANAGE_HAS_BEEN_REJECTED],
  ['APPLY_CURRENT_STEP_HAS_BEEN_ADMITTED', i18nKeys.TEACHER_APPLY_MANAGE_HAS_BEEN_ADMITTED],
  ['NO_VALID_ADMIT_FLOW_DETAIL', i18nKeys.TEACHER_APPLY_MANAGE_ADMIT_FLOW_INVALID],
]);

const successes = {
  approve: i18nKeys.TEACHER_APPLY_MANAGE_APPROVAL_SUCCESS,
  reject: i18nKeys.TEACHER_APPLY_MANAGE_REJECT_SUCCESS,
};

interface Outcome {
  /** A text key; nothing for a refusal whose reason has no text. */
  message: string | undefined;
  successCount: number;
  /** What the operation log says. */
  log: BizLogContent;
}

export function getOutcome(
  results: TeacherAdmitResult[],
  action: AdmitAction,
  isBatchApprove: boolean,
): Outcome {
  const successCount = results.filter(({ success }) => success).length;
  if (isBatchApprove) {
    const message = successCount
      ? i18nKeys.TEACHER_APPLY_MANAGE_APPROVAL_ALL_SUCCESS_FEW
      : i18nKeys.TEACHER_APPLY_MANAGE_APPROVAL_ALL_NO_SUCCESS;
    const log = { 成功件数: successCount, 失敗件数: results.length - successCount };
    return { message, successCount, log };
  }
  if (successCount) {
    return { message: successes[action], successCount, log: { '結果 ': '成功' } };
  }
  const message = ERR_MSG_KEY_MAPPING.get(results[0]?.msgKey ?? '');
  return { message, successCount, log: { '結果 ': `失敗: ${message ?? ''}` } };
}
