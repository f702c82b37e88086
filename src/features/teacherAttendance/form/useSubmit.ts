import { type BizLogContent, Operation } from '@/common/bizLog';
import { TeacherApplyAdmitStatus } from '@/common/constant';
import { getDateStr, isStoredSince } from '@/common/dates';
import { isSame } from '@/common/isSame';
import { useAlert } from '@/components/alerts';
import { useConfirmSaveApply } from '@/components/staffApplications';
import { useSendOnce } from '@/core/query';
import {
  createTeacherApply,
  editTeacherApply,
  type TeacherApplyDetail,
  type TeacherApplyParts,
  type TeacherApplySettingEx,
} from '@/core/records/staffApplications';
import { useTeacherPunchSettingQuery, useTeacherQuery } from '@/core/teacher';
import { getTeacherAttendance } from '../api';
import { groupByDate } from '../attendance';
import { useApplicationWrite } from '../mutations';
import { getBizLogCoreContentForTeacherApply } from '../operationLog';
import type { TeacherAttendanceApply } from '../types';

interface Form {
  setting: TeacherApplySettingEx;
  /** The application being edited. */
  detail: TeacherApplyDetail | undefined;
  /** What messages call the application: a text key or a text. */
  name: string;
  /** The day that it concerns. */
  date: Date;
}

interface Filled {
  /** What keeps it from being sent: a text key or a text. */
  fault: string | undefined;
  part: TeacherApplyParts;
  log: BizLogContent;
}

interface SentApplication {
  /** "yyyy-MM-dd" */
  day: string;
  part: TeacherApplyParts;
}

/** After a lost answer the service would refuse the second try, as if somebody else had filed the first. */
function useSendApplicationOnce({ setting, detail }: Pick<Form, 'setting' | 'detail'>) {
  const { data: works } = useTeacherPunchSettingQuery();
  const describe = (parts: TeacherApplyParts) =>
    getBizLogCoreContentForTeacherApply({ ...parts, type: setting.type }, setting, works);

  return useSendOnce<SentApplication, TeacherAttendanceApply>({
    async find({ sent: { day, part }, since }) {
      const kinds = { showShift: false, showPunch: false, showApply: true };
      const attendance = await getTeacherAttendance({ startDate: day, endDate: day, ...kinds });
      return groupByDate(attendance)
        .get(day)
        ?.applyList.find(
          (filed) =>
            // One that was rejected is filed anew.
            filed.admitStatus !== TeacherApplyAdmitStatus.Rejected &&
            (detail ? filed.teacherApplyId === detail.id : isStoredSince(filed.applyDate, since)) &&
            isSame(describe(filed), describe(part)),
        );
    },
    correct: ({ teacherApplyId }, { part }) =>
      editTeacherApply({ id: teacherApplyId, input: part }),
  });
}

/** Sends a form that is filled, once the teacher has confirmed it. */
export function useSubmit({ setting, detail, name, date }: Form) {
  const { data: teacher } = useTeacherQuery();
  const alert = useAlert();
  const confirm = useConfirmSaveApply();
  const { id: applySettingId, type } = setting;
  const sendOnce = useSendApplicationOnce({ setting, detail });
  const save = useApplicationWrite(
    ({ part }: Filled) =>
      sendOnce({ day: getDateStr(date), part }, async () => {
        if (detail) return editTeacherApply({ id: detail.id, input: part });
        const applicant = { applySettingId, teacherId: teacher?.id ?? 0, type };
        return createTeacherApply({ ...applicant, isInstead: false, ...part });
      }),
    {
      setting,
      date,
      log: ({ log: { 操作, ...log } }) => ({
        operation: detail ? Operation.update : Operation.add,
        content: { 操作, 申請者: teacher?.name, ...log },
      }),
    },
  );

  function submit(filled: Filled) {
    if (!teacher) return;
    if (filled.fault) alert({ title: name, message: filled.fault });
    else confirm({ title: name, isEdit: !!detail, onOk: () => save.mutate(filled) });
  }
  return {
    submit,
    isReady: !!teacher,
    /** Until the form has closed. */
    isBusy: save.isLoading || save.isSuccess,
    isCreating: save.isLoading && !detail,
  };
}
