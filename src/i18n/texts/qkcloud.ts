import type { TextTable } from '../types';

export const qkcloud = {
  QKCLOUD_TAG: { ja_jp: 'タグ', en_us: 'tag' },
} satisfies TextTable;
