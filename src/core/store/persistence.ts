import { createLatestWriter } from '@/core/createLatestWriter';
import { sleep } from '@/core/sleep';
import { crashReports } from '@/platform/crashReports';
import { createListeners } from '@/platform/listeners';
import { otherTabs } from '@/platform/otherTabs';
import { createQueue } from '@/platform/queue';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { removeBiometricCredential } from './biometricCredential';
import type { RootState } from './reducers';
import { adoptState } from './rootReducer';
import { authSlice, type AuthState } from './slices';
import { fromSnapshot, isKeptStateChanged, pickDifferent, toSnapshot } from './snapshot';
import { store } from './store';

const STORE_KEY = 'quendolark_teacher_store_root';
const TOKEN_ENTRY = 'accessToken';

const writeSnapshot = createLatestWriter('store', async (state: RootState) => {
  await storage.set(STORE_KEY, toSnapshot(state));
  otherTabs.tell();
});

const writeToken = createLatestWriter('token', async (token: string) => {
  await (token ? secureStorage.set(TOKEN_ENTRY, token) : secureStorage.remove(TOKEN_ENTRY));
  otherTabs.tell();
});

let stored = store.getState();
let isAdopting = false;

function storeChanges() {
  const before = stored;
  stored = store.getState();
  if (isAdopting) return;
  if (stored.auth.token !== before.auth.token) void writeToken(stored.auth.token);
  if (isKeptStateChanged(before, stored)) void writeSnapshot(stored);
}

/** Undefined when it cannot be read at the moment, null when there is none. */
const readToken = () =>
  secureStorage.get(TOKEN_ENTRY).catch((error: unknown) => {
    crashReports.log(`store: token not read, ${String(error)}`);
    return undefined;
  });

async function readStored() {
  const [text, token] = await Promise.all([storage.get(STORE_KEY), readToken()]);
  return { token, members: text === null ? null : fromSnapshot(text, token) };
}

function adopt(members: Partial<RootState>) {
  isAdopting = true;
  store.dispatch(adoptState(pickDifferent(members, store.getState())));
  isAdopting = false;
}

const sessionReplaced = createListeners();
/** Tells that another tab has signed in, signed out or gone to another institution. */
export const onSessionReplaced = sessionReplaced.add;

const sessionOf = ({ token, user, institution }: AuthState) =>
  JSON.stringify([token !== '', user?.id, institution?.id]);

function adoptSession(members: Partial<RootState>) {
  const session = sessionOf(store.getState().auth);
  adopt(members);
  if (sessionOf(store.getState().auth) !== session) sessionReplaced.tell();
}

async function followOtherTab() {
  const { members } = await readStored();
  if (!members) return;
  const { user } = store.getState().auth;
  if (user && members.auth?.user && members.auth.user.id !== user.id) {
    // The screens of one account close before the other begins, with all that was typed there.
    adoptSession({ auth: authSlice.getInitialState() });
    await sleep(0);
  }
  adoptSession(members);
}

const report = (error: unknown) => crashReports.log(`store: not restored, ${String(error)}`);

async function restore() {
  try {
    const { members, token } = await readStored();
    if (members) adopt(members);
    if (token && !store.getState().auth.token) await writeToken('');
    // iOS keeps secrets when the app is deleted: a new installation must not start with them.
    if (!members) await removeBiometricCredential();
  } catch (error) {
    report(error);
  }
  stored = store.getState();
  store.subscribe(storeChanges);
  const inOrder = createQueue();
  otherTabs.listen(() => inOrder(followOtherTab).catch(report));
}

type Companion = (storeRestored: Promise<void>) => Promise<void>;
const companions: Companion[] = [];
/** Adds what is restored at the same time as the store; the first screen waits for it, too. */
export const restoreBesideStore = (companion: Companion) => companions.push(companion);

let restored: Promise<unknown> | undefined;
let isRunning = false;
export const isRestoring = () => isRunning;

/** Runs once in the life of the process. Until it has ended nothing is stored. */
export function restoreStore(): Promise<unknown> {
  if (!restored) {
    isRunning = true;
    const own = restore().finally(() => {
      isRunning = false;
    });
    restored = Promise.all([own, ...companions.map((companion) => companion(own))]);
  }
  return restored;
}
