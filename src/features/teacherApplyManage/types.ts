import type { TeacherApplyAdmitStatus, TeacherApplyType } from '@/common/constant';
import { enumeration, type EnumValue } from '@/common/enumeration';
import type { ApplyDetailCoreData, TeacherApplyParts } from '@/core/records/staffApplications';

export const TeacherAdmitOperateTypeEnum = enumeration({ apply: 0, approve: 1, reject: 2 });
export type TeacherAdmitOperateTypeEnum = EnumValue<typeof TeacherAdmitOperateTypeEnum>;

/** An application that has come to the approver. */
export interface TeacherAdmitItem extends TeacherApplyParts {
  teacherApplyId: number;
  /** That of the approval, which every operation takes. */
  teacherAdmitId: number;
  teacherApplyType: TeacherApplyType;
  /** The day that it concerns, "yyyy-MM-dd". */
  targetDate: string;
  applyDate: string;
  applyTeacherName: string;
  admitStatus: TeacherApplyAdmitStatus;
  /** The step now due; none is the first one. */
  currentStepIndex?: number | null;
  /** Whether it is the approver's turn. */
  canAdmit: boolean | number;
  /** Set here, on the first of each day. */
  isFirstItemOfGroup?: boolean;
}

/** Without days, those of all days. */
export interface TeacherAdmitListQuery {
  admitStatus: TeacherApplyAdmitStatus;
  /** Numbers of `TeacherApplyType`. */
  applyTypes: number[];
  targetStartDate?: string;
  targetEndDate?: string;
}

export interface TeacherAdmitResult {
  success: boolean;
  msgKey?: string | null;
}

/** What somebody did with an application; the states are finished texts. */
export interface TeacherAdmitHistoryItem {
  id: number;
  operateType: TeacherAdmitOperateTypeEnum;
  operateDate: string;
  beginStatus: string;
  endStatus: string;
  operatorName: string;
  remark?: string | null;
}

export type AdmitAction = 'approve' | 'reject';

/** What the operation log tells of an application. */
export type BizLogItemInfo = Pick<ApplyDetailCoreData, 'type' | 'teacherName'> & TeacherApplyParts;
