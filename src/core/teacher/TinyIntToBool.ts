import { enumeration } from '@/common/enumeration';

/** The numbers that the server sends for yes and no. */
export const TinyIntToBool = enumeration({ true: 1, false: 0 });
