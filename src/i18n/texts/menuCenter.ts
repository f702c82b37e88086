import type { TextTable } from '../types';

export const menuCenter = {
  MENU_CENTER_TITLE: { ja_jp: '機能一覧', en_us: 'Menu' },
  MENU_CENTER_EDIT_TITLE: { ja_jp: 'ホーム画面を編集', en_us: 'Edit' },
  MENU_CENTER_SHOW_GROUP_TITLE: { ja_jp: '表示アイコン', en_us: 'Home Menus' },
  MENU_CENTER_HIDE_GROUP_TITLE: { ja_jp: '非表示アイコン', en_us: 'More Menus' },
  MENU_CENTER_BTN_MANAGE: { ja_jp: '管理', en_us: 'Manage' },
  MENU_CENTER_BTN_RESET: { ja_jp: 'リセット', en_us: 'Reset' },
  MENU_CENTER_RESET_CONFIRM: { ja_jp: 'ホーム画面のアイコン表示を初期化します。よろしいですか。', en_us: '' },
  MENU_CENTER_EMPTY_DISPLAYED_MENU_INFO: { ja_jp: '表示メニューがありません。\r\n下記のメニューから選択して設定してください。', en_us: '' },
  MENU_CENTER_HIDDEN_MENU_EMPTY_INFO: { ja_jp: 'ホーム画面で非表示にしている機能はありません。', en_us: '' },
  MENU_CENTER_SAVE_CONFIRM_INFO: { ja_jp: 'ホーム画面のアイコン表示設定を保存します。よろしいですか。', en_us: '' },
} satisfies TextTable;
