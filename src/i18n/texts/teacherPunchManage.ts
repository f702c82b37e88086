import type { TextTable } from '../types';

export const teacherPunchManage = {
  TEACHER_PUNCH_MANAGE_PUNCH_METHOD_FACE: { ja_jp: '顔認識', en_us: 'Face' },
  TEACHER_PUNCH_MANAGE_FACE_PUNCH: { ja_jp: '顔認識打刻', en_us: 'Face Punch' },
  TEACHER_PUNCH_MANAGE_TIPS: { ja_jp: '※顔認識で打刻する場合、右側のボタンをタップしましょう！', en_us: '※If you want to punch by face recognition, tap the button on the right side!' },
  TEACHER_PUNCH_CAMERA_TIPS: { ja_jp: '※枠に顔を近づけてください。', en_us: '※Please bring your face close to the frame.' },
  TEACHER_PUNCH_FACT_DETECT_FAIL: { ja_jp: '顔が登録されません。\r\n園までご連絡ください。', en_us: 'Please contact the institution because your face is not registered.' },
  TEACHER_PUNCH_MANAGE_RECORD_BTN: { ja_jp: '打刻実績ヘ', en_us: 'Open Punch Record' },
  TEACHER_PUNCH_MANAGE_RECORD_TEACHER_NAME: { ja_jp: '教職員', en_us: 'Teacher' },
  TEACHER_PUNCH_MANAGE_BACK_FACE_DETECT: { ja_jp: '続けて打刻', en_us: 'Continue Punching' },
  TEACHER_PUNCH_TEACHER_STATE_LIST: { ja_jp: '勤務状況一覧', en_us: 'Attendance Status List' },
  TEACHER_PUNCH_TEACHER_AT_WORK: { ja_jp: '出勤中', en_us: 'Working' },
  TEACHER_PUNCH_TEACHER_REST: { ja_jp: '休憩中', en_us: 'Resting' },
  TEACHER_PUNCH_TEACHER_OFF_WORK: { ja_jp: '退勤', en_us: 'Off Work' },
  TEACHER_PUNCH_STATUS_EMPTY: { ja_jp: 'データがありません。', en_us: 'No data.' },
} satisfies TextTable;
