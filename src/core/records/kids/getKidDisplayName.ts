/** "青木 そら (そらちゃん)" */
export const getKidDisplayName = (name?: string | null, nickName?: string | null) =>
  (name ?? '') + (nickName ? ` (${nickName})` : '');
