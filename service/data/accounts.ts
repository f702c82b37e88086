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
  /** Signed up through another service, which holds the password. */
  isSocial: boolean;
}

/** A mail whose link has not been opened yet. */
export interface Letter {
  key: string;
  kind: 'activation' | 'newPassword' | 'newEmail';
  accountId: number;
  newEmail?: string;
}

const peculiarities: Record<string, Partial<Account>> = {
  'newcomer@hidamari.example': { registryMode: 1, firstLogin: 1 },
  'guardian@hidamari.example': { displayName: '青木 さやか' },
  'applicant@hidamari.example': { state: 'notActivated' },
  'retired@hidamari.example': { state: 'stopped' },
  'social@hidamari.example': { isSocial: true },
};

export function createAccount(id: number, email: string, password: string): Account {
  return {
    id,
    email,
    password,
    displayName: '',
    profileImageURL: '',
    registryMode: 0,
    firstLogin: 0,
    state: 'active',
    isSocial: false,
  };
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
