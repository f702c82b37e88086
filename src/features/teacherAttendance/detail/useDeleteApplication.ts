import { DevContentPropName, Operation } from '@/common/bizLog';
import { TeacherApplyType } from '@/common/constant';
import { useConfirm } from '@/components/alerts';
import { useSendOnce } from '@/core/query';
import {
  deleteTeacherApply,
  getTeacherApplyDetail,
  type TeacherApplyDetail,
  type TeacherApplySettingEx,
} from '@/core/records/staffApplications';
import { useTeacherPunchSettingQuery, useTeacherQuery } from '@/core/teacher';
import { i18nKeys, useTranslate } from '@/i18n';
import { useApplicationWrite } from '../mutations';
import { getBizLogCoreContentForTeacherApply } from '../operationLog';

/** Withdraws an application, once the teacher has confirmed it. */
export function useDeleteApplication(
  detail: TeacherApplyDetail | undefined,
  setting: TeacherApplySettingEx | undefined,
  title: string,
) {
  const translate = useTranslate();
  const { data: teacher } = useTeacherQuery();
  const { data: works } = useTeacherPunchSettingQuery();
  const deleteOnce = useSendOnce<number, true>({
    find: async ({ sent: id }) => ((await getTeacherApplyDetail(id)) ? undefined : true),
  });
  const { mutate } = useApplicationWrite(
    ({ id }: TeacherApplyDetail) => deleteOnce(id, () => deleteTeacherApply(id)),
    {
      setting,
      log: (application) => ({
        operation: Operation.delete,
        content: {
          ...getBizLogCoreContentForTeacherApply(application, setting, works),
          操作: `削除${TeacherApplyType.getDescription(application.type)}`,
          申請者: teacher?.name,
          削除者: teacher?.name,
          [DevContentPropName]: { teacherApplyId: application.id },
        },
      }),
    },
  );
  const isLeave = detail?.type === TeacherApplyType.Leave;
  const name = { title: isLeave ? translate(i18nKeys.TEACHER_ATTENDANCE_LEAVE_APPLY) : title };
  const confirm = useConfirm(
    translate(i18nKeys.TEACHER_ATTENDANCE_APPLY_DELETE_TITLE, name),
    translate(i18nKeys.TEACHER_ATTENDANCE_APPLY_DELETE_CONFIRM, name),
  );
  return () => detail && confirm(() => mutate(detail));
}
