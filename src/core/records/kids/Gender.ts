import { enumeration, type EnumValue } from '@/common/enumeration';

export const Gender = enumeration({ Male: 0, Female: 1, Unknown: 2 });
export type Gender = EnumValue<typeof Gender>;
