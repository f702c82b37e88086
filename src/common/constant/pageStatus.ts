import { enumeration } from '../enumeration';

export const PageStatus = enumeration({ Loading: 1, View: 2, Edit: 3 });
