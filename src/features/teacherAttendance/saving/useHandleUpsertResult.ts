import type { LogBizEnd } from '@/common/bizLog';
import { TeacherApplyType } from '@/common/constant';
import { useAlert } from '@/components/alerts';
import { useLeaveScreen } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { keyboard } from '@/platform/keyboard';
import { getDisplayMessage, getTitle } from '../rules';
import { useInvalidQueries, useMonthDate } from '../shared';
import type { TeacherApplySaveResult, TeacherApplySettingEx } from '../types';
import { renewLeaveTypes } from './queries';

/** They lead from the work table to a form. */
const ways = ['teacherWorkDay', 'teacherLeaveApplyPanel', 'teacherApplyDetail'];

/** Closes the screens of an application that is done with, and shows the work table. */
function useReturnToWorkTable() {
  const { returnTo } = useLeaveScreen();
  return () => returnTo('teacherAttendance', ways);
}

const RESULT = '結果 ';

/**
 * What follows when the service has answered to an application that was saved or withdrawn: the work
 * table shows its main day, if one is given, or the screen stays and says why it was refused.
 */
export function useHandleUpsertResult(setting: TeacherApplySettingEx | undefined, date?: Date) {
  const t = useTranslate();
  const alert = useAlert();
  const { setMonthDate } = useMonthDate();
  const invalidQueries = useInvalidQueries();
  const returnToWorkTable = useReturnToWorkTable();

  return ({ success, msgKey }: TeacherApplySaveResult, endLog: LogBizEnd) => {
    if (success) {
      if (date) setMonthDate(date);
      invalidQueries();
      keyboard.dismiss();
      returnToWorkTable();
      void endLog({ [RESULT]: '成功' });
      return;
    }
    if (msgKey === 'APPLY_NOT_FOUND') invalidQueries();
    if (msgKey === 'LEAVE_TYPE_NOT_FOUND') renewLeaveTypes();
    const message = getDisplayMessage({ msgKey, setting, t });
    const isLeave = setting?.type === TeacherApplyType.Leave;
    alert({
      title: isLeave ? i18nKeys.TEACHER_ATTENDANCE_LEAVE_APPLY : getTitle(setting),
      message,
      buttons: [{ text: i18nKeys.QK_OK }],
      evenWhenClosed: true,
    });
    void endLog({ [RESULT]: `失敗: ${message ?? ''}` });
  };
}
