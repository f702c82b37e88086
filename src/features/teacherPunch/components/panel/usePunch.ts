import { useRef } from 'react';
import { Module, Operation, logBizStart } from '@/common/bizLog';
import { TeacherPunchMethod } from '@/common/constant';
import { getDateStrForUI } from '@/common/dates';
import { useAlert } from '@/components/alerts';
import { i18nKeys } from '@/i18n';
import { ERR_MSG_KEY_MAPPING } from '../../dayRecords';
import { useDoTodayTeacherPunch } from '../../mutations';
import type { TeacherPunchActionTypeEnum } from '../../types';

interface Punch {
  action: TeacherPunchActionTypeEnum;
  actionName: string;
  /** Who punches; without an id it is the signed-in teacher. */
  teacherId?: number;
  teacherName: string;
}

const RESULT = '結果 ';

/** Punches now, and writes in the operation log who has done what. */
export function usePunch(
  method: TeacherPunchMethod,
  onPunchSuccess?: (action: TeacherPunchActionTypeEnum) => void,
) {
  const alert = useAlert();
  const { mutateAsync, isLoading } = useDoTodayTeacherPunch(method);
  const isRunning = useRef(false);

  async function send({ action, actionName, teacherId, teacherName }: Punch) {
    const endLog = logBizStart(Module.teacherPunch, Operation.add, {
      操作: method === TeacherPunchMethod.Qrcode ? 'QRCode打刻' : '顔認証',
      教職員名: teacherName,
      日付: getDateStrForUI(new Date()),
      打刻類型: actionName,
    });
    const { success, msgKey } = await mutateAsync({ punchActionType: action, teacherId });
    if (success) {
      onPunchSuccess?.(action);
      void endLog({ [RESULT]: '成功' });
      return;
    }
    const reason = ERR_MSG_KEY_MAPPING[msgKey ?? ''];
    alert({
      title: i18nKeys.QK_TEACHER_PUNCH,
      message: reason,
      buttons: [{ text: i18nKeys.QK_OK }],
      evenWhenClosed: true,
    });
    void endLog({ [RESULT]: `失敗: ${reason ?? ''}` });
  }

  async function punch(request: Punch) {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      await send(request);
    } catch {
      // The mutation has raised its alert.
    }
    isRunning.current = false;
  }
  return { punch, isLoading };
}
