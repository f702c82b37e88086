import { TeacherPunchMode, TeacherPunchActionTypeEnum } from '@/common/constant';
import { getPunchActionLabelName } from '@/core/records/staffPunches';
import type { TeacherWorksSetting } from '@/core/teacher';

const { punchStart, punchEnd, punchRestStart, punchRestEnd } = TeacherPunchActionTypeEnum;

/** The columns of times in tables of punches: breaks only where the institution punches them. */
export function getPunchColumns(setting: TeacherWorksSetting | undefined) {
  const toColumn = (action: TeacherPunchActionTypeEnum, width: number) => ({
    action,
    width,
    bodyCellAlignH: 'center' as const,
    headerCellAlignH: 'center' as const,
    title: setting ? getPunchActionLabelName(setting, action) : '',
  });
  const hasRest = setting?.punchMode === TeacherPunchMode.WithRest;
  return [
    toColumn(punchStart, 40),
    ...(hasRest ? [toColumn(punchRestStart, 60), toColumn(punchRestEnd, 60)] : []),
    toColumn(punchEnd, 40),
  ];
}
