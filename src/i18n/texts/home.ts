import type { TextTable } from '../types';

export const home = {
  HOME_TEACHER_PANEL_LABEL: { ja_jp: '教職員の勤務', en_us: 'Teacher Panel' },
  HOME_UNPROC_ITEM_LEAVE: { ja_jp: '欠席', en_us: 'Leaves' },
  HOME_UNPROC_ITEM_COMMENT: { ja_jp: 'メッセージ', en_us: 'Messages' },
  HOME_UNPROC_LABEL_LEAVE: { ja_jp: '未確認', en_us: 'Unconfirm' },
  HOME_UNPROC_LABEL_COMMENT: { ja_jp: '未回答', en_us: 'Pending' },
  HOME_UNPROC_NO_CLASS_AND_CLUB_GRUOP: { ja_jp: '所属なし', en_us: 'No Class' },
  HOME_TS_ANNOUNCEMENT_NO_MORE_TIPS_TODAY: { ja_jp: 'バー表示を一日停止', en_us: 'Do not show today' },
} satisfies TextTable;
