import type { TextTable } from '../types';

export const login = {
  LOGIN_SIGN_IN: { ja_jp: 'ログイン', en_us: 'Sign in' },
  LOGIN_SIGN_UP: { ja_jp: '初めてご利用される方はここから登録', en_us: 'Sign up' },
  LOGIN_ACCOUNT_NOT_AVAILABLE: { ja_jp: '該当アカウントは使用停止になっています。', en_us: 'This account is not available' },
  LOGIN_ACCOUNT_NOT_AVAILABLE_TITLE: { ja_jp: '停止使用' },
  LOGIN_NEED_CHANGE_PASSWORD_TITLE: { ja_jp: 'パスワード変更', en_us: 'Change Password' },
  LOGIN_NEED_CHANGE_PASSWORD_BODY: { ja_jp: 'クエンドラークに初めてログインする方は、初期パスワードを変更してください。', en_us: 'If you are logging in to Quendolark for the first time. please change your initial password.' },
  LOGIN_TEXT_NEED_CHANGE_PASSWORD_BTN_OK: { ja_jp: '変更する', en_us: 'Change' },
  LOGIN_TEXT_NEED_CHANGE_PASSWORD_BTN_CANCEL: { ja_jp: '今はしない', en_us: 'Cancel' },
} satisfies TextTable;
