import { TeacherPunchActionTypeEnum } from '@/common/constant';
import { colors } from '@/components/tokens';
import { getPunchActionLabelName, type OneDayPunchData } from '@/core/records/staffPunches';
import type { TeacherWorksSetting } from '@/core/teacher';

const { punchStart, punchEnd, punchRestStart, punchRestEnd } = TeacherPunchActionTypeEnum;

export const btnColorCfg: Record<TeacherPunchActionTypeEnum, string> = {
  [punchStart]: colors.ui.lightOrange,
  [punchEnd]: colors.ui.primary,
  [punchRestStart]: colors.ui.orange,
  [punchRestEnd]: colors.ui.secondary,
};

/** What a button shows of its action today. */
export function buildData(
  action: TeacherPunchActionTypeEnum,
  today: OneDayPunchData,
  setting: TeacherWorksSetting,
) {
  const { punchTime, punchLocation } = today[action];
  return {
    color: btnColorCfg[action],
    punchActionName: getPunchActionLabelName(setting, action) ?? '',
    disabled: Boolean(punchTime),
    punchTime,
    punchLocation,
  };
}
