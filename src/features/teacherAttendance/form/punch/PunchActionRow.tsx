import type { TeacherPunchActionTypeEnum } from '@/common/constant';
import { getPunchActionLabelName } from '@/core/records/staffPunches';
import { useTeacherPunchSettingQuery } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { PickRow } from '../rows';

interface PunchActionRowProps {
  required?: boolean;
  values: readonly TeacherPunchActionTypeEnum[];
  value: TeacherPunchActionTypeEnum;
  onValueChange: (action: TeacherPunchActionTypeEnum) => void;
}

/** Which punch of the day, by the institution's names. */
export function PunchActionRow({ values, ...row }: PunchActionRowProps) {
  const { data: works } = useTeacherPunchSettingQuery();
  const options = works
    ? values.map((value) => ({ value, label: getPunchActionLabelName(works, value) }))
    : [];
  return (
    <PickRow {...row} label={i18nKeys.TEACHER_ATTENDANCE_PUNCH_ACTION_TYPE} options={options} />
  );
}
