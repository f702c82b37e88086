import { createMemory } from '@/testing/createMemory';
import type { SecureStorage } from './types';

const memory = createMemory();
export const secrets = memory.entries;
export const secureStorage: SecureStorage = memory;
