import type { PunchKid } from '../../types';

/** "山田 太郎（やまだ たろう）", so that siblings with like names are told apart. */
export const getKidText = ({ name, furiGana }: PunchKid) =>
  furiGana ? `${name}（${furiGana}）` : name;
