import type { Operation } from '../operations.ts';
import { account } from './account.ts';
import { signIn } from './signIn.ts';

export const features: Operation[][] = [signIn, account];
