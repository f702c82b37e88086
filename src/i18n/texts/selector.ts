import type { TextTable } from '../types';

export const selector = {
  LABEL_CLASS_SELECTOR: { ja_jp: 'クラス', en_us: 'Class' },
  LABEL_BUS_SELECTOR: { ja_jp: '園バス', en_us: 'Bus' },
  LABEL_APPLY_CATEGORY_SELECTOR: { ja_jp: '申込種類', en_us: '' },
  LABEL_TASK_SELECT_STAFF: { ja_jp: '選択してください。', en_us: 'Please select' },
  TITLE_CLASS_SELECTOR: { ja_jp: 'クラスの選択', en_us: 'Select Class' },
  TITLE_CLUB_SELECTOR: { ja_jp: 'グループの選択', en_us: 'Select Club' },
  TITLE_KID_SELECTOR: { ja_jp: '園児を選択', en_us: 'Choose students' },
  TITLE_BUS_SELECTOR: { ja_jp: '園バスの選択', en_us: '' },
  TITLE_APPLY_CATEGORY_SELECTOR: { ja_jp: '申込種類の選択', en_us: '' },
  SELECTOR_ITEM_ALL: { ja_jp: '全て', en_us: 'All' },
  SELECTOR_ITEM_ALL_CLASS: { ja_jp: 'すべてのクラス', en_us: 'All classes' },
  SELECTOR_ITEM_ALL_CLUB: { ja_jp: 'すべてのグループ', en_us: 'All groups' },
  SELECTOR_ITEM_CLASS_GROUP: { ja_jp: '＜クラス＞', en_us: '<Classes>' },
  SELECTOR_ITEM_CLUB_GROUP: { ja_jp: '＜グループ＞', en_us: '<Groups>' },
  SELECTOR_ITEM_APPLY_CATEGORY_ALL: { ja_jp: 'すべて', en_us: 'All' },
  SELECTOR_KID_IS_SHOW_TRANSFEROUT: { ja_jp: '転退園児も表示する', en_us: '' },
  PLACEHOLDER_SELECT_KID_QUERY: { ja_jp: '園児名を入力して検索', en_us: 'Search by name' },
  SELECTOR_CLASS_FOR_SELECT_ONE: { ja_jp: 'クラスを選んでから新規してください。', en_us: 'Select One Class For New Class Record' },
  SELECTOR_ALL_KIDS_OF_CLASS: { ja_jp: '全員を選択', en_us: 'Select all' },
} satisfies TextTable;
