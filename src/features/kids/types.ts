import { enumeration, type EnumValue } from '@/common/enumeration';

/** The kinds in which a kid's record is read; the service knows no 6. */
export const KidDetailType = enumeration({
  所有情报: 0,
  基本情报: 1,
  在籍情报: 2,
  联系人情报: 3,
  兄弟情报: 4,
  class情报: 5,
  当年的指导要録: 7,
  所有年度的指導要録: 8,
});
export type KidDetailType = EnumValue<typeof KidDetailType>;
