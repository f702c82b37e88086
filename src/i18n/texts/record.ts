import type { TextTable } from '../types';

export const record = {
  CLASS_RECORD_TITLE: { ja_jp: '保育日誌', en_us: 'Class diary' },
  CLASS_RECORD_IS_CONFIRMED: { ja_jp: '保育日誌を確認しました', en_us: 'Confirm the class diary' },
  CLASS_RECORD_CREATE_BUTTON: { ja_jp: '新規の保育日誌', en_us: 'Create class diary' },
  CLASS_RECORD_WEATHER: { ja_jp: '天気', en_us: 'Weather' },
  CLASS_RECORD_WEATHER_REQUIRE: { ja_jp: '天気を入力してください。', en_us: 'Please enter the weather.' },
  CLASS_RECORD_SPECIAL_RECORDER: { ja_jp: '出欠席に関する特記事項', en_us: 'Special note' },
  CLASS_RECORD_ITEM_TITLE: { ja_jp: '保育記録', en_us: 'Daily record' },
  CLASS_RECORD_DATE_LARGE_THAN_TODAY: { ja_jp: '対象日を正しく入力してください。', en_us: 'Please select a date earlier than today. ' },
  CLASS_RECORD_CREATOR: { ja_jp: '記録者', en_us: 'Recorder' },
  CLASS_RECORD_UPDATER: { ja_jp: '最終更新', en_us: 'Last updated' },
  CLASS_RECORD_CONFIRM: { ja_jp: '確認者', en_us: 'Confirmed by' },
  CLASS_RECORD_CREATE_JPYEAR_DATE_NO_MATCH: { ja_jp: '日付が今年度ではありません。', en_us: 'The date is not this year. ' },
  CLASS_RECORD_CREATE_NO_TEACHER_OR_KID: { ja_jp: '選択されているクラスは先生または園児が存在しないため、保育日誌を新規できません。', en_us: 'The class has no teacher or student, can not create class record. ' },
  CLASS_RECORD_CREATE_NO_VALID_CLASS: { ja_jp: '選択されたクラスは無効です。', en_us: 'The class is not available. ' },
  CLASS_RECORD_CREATE_JPYEAR_CLASS_NO_MATCH: { ja_jp: 'クラスが今年度ではありません。', en_us: 'The date is not available.' },
  CLASS_RECORD_ADD_REPEAT_ALERT: { ja_jp: '%1は%2の保育日誌がすでに存在します。', en_us: " %1 %2 's class diary had been created. And you may create a record repeat. Are you sure?" },
  CLASS_RECORD_DELETE_CONFIRM: { ja_jp: '保育日誌を削除します。よろしいですか。', en_us: 'Confirm to delete the class diary? Will not be able to recover after deleting.' },
  CLASS_RECORD_CONTENT_LENGTH_120: { ja_jp: 'の内容は120文字以内で入力してください。', en_us: 'Please less than 120 words.' },
  CLASS_RECORD_CONTENT_LENGTH_500: { ja_jp: 'の内容は500文字以内で入力してください。', en_us: 'Please less than 500 words.' },
} satisfies TextTable;
