import { accounts } from '../accounts.ts';
import type { Teacher } from './teachers.ts';

export interface Account {
  id: number;
  email: string;
  password: string;
  displayName: string;
  profileImageURL: string;
  registryMode: number;
  firstLogin: number;
  state: 'active' | 'notActivated' | 'stopped';
}

const peculiarities: Record<string, Partial<Account>> = {
  'newcomer@hidamari.example': { registryMode: 1, firstLogin: 1 },
  'guardian@hidamari.example': { displayName: '保護者 さくら' },
  'applicant@hidamari.example': { state: 'notActivated' },
  'retired@hidamari.example': { state: 'stopped' },
};

export function createAccount(id: number, email: string, password: string): Account {
  const plain = { displayName: '', profileImageURL: '', registryMode: 0, firstLogin: 0 };
  return { id, email, password, ...plain, state: 'active' };
}

/** Every teacher can sign in, and so can a few people who are no teachers. */
export function createAccounts(teachers: Teacher[]): Account[] {
  const emails = new Set([...accounts, ...teachers].map(({ email }) => email));
  return [...emails].map((email, index) => ({
    ...createAccount(11 + index, email, accounts[0]?.password ?? ''),
    displayName: teachers.find((teacher) => teacher.email === email)?.name ?? '',
    ...peculiarities[email],
  }));
}
