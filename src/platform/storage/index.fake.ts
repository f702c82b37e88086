import { createMemory } from '@/testing/createMemory';
import type { KeyValueStorage } from './types';

const memory = createMemory();
export const { entries } = memory;
export const storage: KeyValueStorage = memory;
