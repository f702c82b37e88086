import type { TextTable } from '../types';

export const attendance = {
  ATTENDANCE_STATE_0: { ja_jp: '記録なし', en_us: 'Empty' },
  ATTENDANCE_STATE_1: { ja_jp: '出席', en_us: 'Attendance' },
  ATTENDANCE_STATE_2: { ja_jp: '病欠', en_us: 'Sick leave' },
  ATTENDANCE_STATE_3: { ja_jp: '事欠', en_us: 'Casual leave' },
  ATTENDANCE_STATE_5: { ja_jp: '遅刻', en_us: 'Late' },
  ATTENDANCE_STATE_6: { ja_jp: '早退', en_us: 'Early' },
  ATTENDANCE_STATE_8: { ja_jp: '出停', en_us: 'Attend stop' },
  ATTENDANCE_STATE_9: { ja_jp: '忌引', en_us: 'Funeral' },
  ATTENDANCE_STATE_10: { ja_jp: '公欠', en_us: 'Authorized absence' },
  ATTENDANCE_STATE_11: { ja_jp: '遅刻・早退', en_us: 'Late and early' },
  ATTENDANCE_STATE_AUTO_SYNC: { ja_jp: '自動同期', en_us: 'Auto Sync' },
  ATTENDANCE_DAY_TITLE: { ja_jp: '出席簿（日单位）', en_us: 'Attendance(Day)' },
  ATTENDANCE_SELECT_DAY: { ja_jp: '対象日', en_us: 'Date' },
  ATTENDANCE_KID_STATE_TITLE: { ja_jp: '園児出欠席', en_us: 'Attendance Statistics' },
  ATTENDANCE_STATE_SYNC: { ja_jp: '欠席連絡同期', en_us: 'Sync from leave' },
  ATTENDANCE_SYNC_CONFIRM_TEXT: { ja_jp: '既存データは削除されます。上書きしてもよろしいですか。', en_us: 'Existing data will be deleted. May I overwrite it?' },
  ATTENDANCE_GO_BACK_TITLE: { ja_jp: '戻る', en_us: 'Back' },
  ATTENDANCE_GO_BACK_BODY: { ja_jp: 'コンテンツを破棄します。よろしいですか。', en_us: 'Are you sure to discard the content?' },
} satisfies TextTable;
