import { enumeration, type EnumValue } from '@/common/enumeration';

/** How the institution names its kids in lists of attendance. */
export const NameDisplay = enumeration({ name: 0, furiGana: 1 });
export type NameDisplay = EnumValue<typeof NameDisplay>;
