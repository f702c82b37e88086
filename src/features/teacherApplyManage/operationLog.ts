import { type BizLogContent, DevContentPropName } from '@/common/bizLog';
import { TeacherApplyType, UNICODE_CODE_POINT } from '@/common/constant';
import { getDisplayTime, getLocalDayForUI } from '@/common/dates';
import type { TeacherApplySettingEx } from '@/core/records/staffApplications';
import { getPunchActionLabelName } from '@/core/records/staffPunches';
import type { TeacherWorksSetting } from '@/core/teacher';
import {
  getBizLogCoreContentForTeacherApply,
  getLeaveTypeName,
} from '@/features/teacherAttendance';
import type { AdmitAction, BizLogItemInfo } from './types';

export interface Decision {
  actionType: AdmitAction;
  isBatchApprove: boolean;
  items: BizLogItemInfo[];
  applySettingList: TeacherApplySettingEx[] | undefined;
  punchSetting: TeacherWorksSetting | undefined;
  /** The approver. */
  teacherName: string | undefined;
  remark: string;
  teacherAdmitIds: number[];
}

const actionNames = { approve: '承認', reject: '差戻' };

/** "(山田 花子 2024/05/01 年次有給休暇)" */
export function getApplicantInfo(
  { teacherName, leaveApply, punchApply, overtimeApply }: BizLogItemInfo,
  setting: TeacherApplySettingEx | undefined,
  works: TeacherWorksSetting | undefined,
): string {
  const fields = [
    teacherName,
    ...(leaveApply
      ? [
          getLocalDayForUI(leaveApply.leaveDate),
          getLeaveTypeName(leaveApply.leaveTypeId, setting?.leaveSetting),
        ]
      : []),
    ...(punchApply
      ? [
          getLocalDayForUI(punchApply.punchDate),
          works && getPunchActionLabelName(works, punchApply.punchAction),
          getDisplayTime(punchApply.punchTime),
        ]
      : []),
    ...(overtimeApply ? [getLocalDayForUI(overtimeApply.overtimeDate)] : []),
  ];
  return `(${fields.filter(Boolean).join(' ')})`;
}

const findSetting = ({ applySettingList }: Decision, { type }: BizLogItemInfo) =>
  applySettingList?.find((setting) => setting.type === type);

/** What an application asks for. */
export const describeItem = (decision: Decision, item: BizLogItemInfo): BizLogContent =>
  getBizLogCoreContentForTeacherApply(item, findSetting(decision, item), decision.punchSetting);

/** What the operation log tells of it. */
export function describe(decision: Decision): BizLogContent {
  const { actionType, isBatchApprove, items, punchSetting, remark, teacherAdmitIds } = decision;
  const approver = { 承認者: decision.teacherName, コメント: remark };
  const [item] = items;
  if (isBatchApprove || !item) {
    return {
      操作: '一括承認',
      ...approver,
      申請者: items
        .map((each) => getApplicantInfo(each, findSetting(decision, each), punchSetting))
        .join(UNICODE_CODE_POINT.JP_COMMA),
      [DevContentPropName]: { teacherAdmitIds },
    };
  }
  return {
    ...describeItem(decision, item),
    操作: actionNames[actionType] + TeacherApplyType.getDescription(item.type),
    ...approver,
    申請者: item.teacherName,
    [DevContentPropName]: { teacherAdmitId: teacherAdmitIds[0] },
  };
}
