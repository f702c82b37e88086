import type { TeacherApplyParts } from '@/core/records/staffApplications';
import { nursery } from '@/testing/nursery';
import { getBizLogCoreContentForTeacherApply } from './operationLog';

const day = '2026-06-12T00:00:00.000Z';
test.each<[0 | 1 | 2, TeacherApplyParts, object]>([
  [
    0,
    { leaveApply: { leaveTypeId: 1, leaveType: 1, leavePeriod: 3, leaveDate: day, reason: 'x' } },
    { 休暇種類: '', 休暇区分: '終日', 対象日: '2026/06/12', 時間: '', 振替出勤日: '', 理由: 'x' },
  ],
  [
    1,
    { punchApply: { punchAction: 2, punchDate: day, punchTime: '18:05:00', reason: '' } },
    { 打刻種類: '退勤', 対象日: '2026/06/12', 時間: '18:05', 理由: '' },
  ],
  [
    2,
    { overtimeApply: { overtimeDate: day, leaveDate: null, reason: '準備' } },
    { 休日出勤日: '2026/06/12', 理由: '準備' },
  ],
])(
  'the log tells of an application of type %i, also without its setting',
  (type, part, content) => {
    const works = nursery.data.institutions[0]?.worksSetting;
    expect(getBizLogCoreContentForTeacherApply({ type, ...part }, undefined, works)).toEqual(
      content,
    );
  },
);
