import type { TextTable } from '../types';

export const relevantInstitutions = {
  WELCOME: { ja_jp: '{{userName}}さん、ようこそ！', en_us: '{{userName}}, Welcome' },
  RELEVANT_INSTITUTIONS: { ja_jp: '園の選択', en_us: 'Your school' },
  CURRENT_SCHOOL: { ja_jp: '現在の学園', en_us: 'School' },
  SIGN_OUT: { ja_jp: 'ログアウト', en_us: 'Logout' },
} satisfies TextTable;
