import { DevContentPropName, logBizStart, Module, Operation } from '@/common/bizLog';
import { TeacherApplyType } from '@/common/constant';
import { useConfirm } from '@/components/alerts';
import { useTeacherPunchSettingQuery, useTeacherQuery } from '@/core/teacher';
import { i18nKeys, useTranslate } from '@/i18n';
import { getBizLogCoreContentForTeacherApply, useHandleUpsertResult } from '../saving';
import type { TeacherApplyDetail, TeacherApplySettingEx } from '../types';
import { useWithdrawApplication } from './mutations';

/** Withdraws an application, once the teacher has confirmed it. */
export function useDeleteApplication(
  detail: TeacherApplyDetail | undefined,
  setting: TeacherApplySettingEx | undefined,
  title: string,
) {
  const translate = useTranslate();
  const { data: teacher } = useTeacherQuery();
  const { data: works } = useTeacherPunchSettingQuery();
  const { mutate } = useWithdrawApplication(useHandleUpsertResult(setting));
  const isLeave = detail?.type === TeacherApplyType.Leave;
  const name = { title: isLeave ? translate(i18nKeys.TEACHER_ATTENDANCE_LEAVE_APPLY) : title };
  const confirm = useConfirm(
    translate(i18nKeys.TEACHER_ATTENDANCE_APPLY_DELETE_TITLE, name),
    translate(i18nKeys.TEACHER_ATTENDANCE_APPLY_DELETE_CONFIRM, name),
  );

  return () => {
    if (!detail) return;
    const { id, type } = detail;
    const endLog = logBizStart(Module.teacherApply, Operation.delete, {
      ...getBizLogCoreContentForTeacherApply(detail, setting, works),
      操作: `削除${TeacherApplyType.getDescription(type)}`,
      申請者: teacher?.name,
      削除者: teacher?.name,
      [DevContentPropName]: { teacherApplyId: id },
    });
    confirm(() => mutate({ id, endLog }));
  };
}
