import { unpersistKeys } from './keepLists';
import { reducers, type RootState } from './reducers';
import { rootReducer } from './rootReducer';
import { authSlice } from './slices';

const left = new Set<string>(unpersistKeys);
/** Members of an older version of the app are left out, too. */
const isKept = (key: string) => Object.hasOwn(reducers, key) && !left.has(key);

const pickKept = (state: object): Partial<RootState> =>
  Object.fromEntries(Object.entries(state).filter(([key]) => isKept(key)));

export function isKeptStateChanged(before: RootState, now: RootState): boolean {
  const members = new Map(Object.entries(now));
  return Object.entries(before).some(([key, value]) => isKept(key) && members.get(key) !== value);
}

/** Tells whether a snapshot and a token belong together, without giving the token away. */
function tagOf(token: string): number {
  let tag = 0;
  for (const character of token) tag = (Math.imul(tag, 31) + character.charCodeAt(0)) | 0;
  return tag;
}

export function toSnapshot(state: RootState): string {
  const auth = { ...state.auth, token: '' };
  return JSON.stringify({ ...pickKept(state), auth, tokenTag: tagOf(state.auth.token) });
}

/** Whose session a snapshot holds, and where; empty for one that is damaged. */
export function readSession(text: string): string {
  try {
    const { auth, tokenTag }: Partial<RootState> & { tokenTag?: number } = JSON.parse(text);
    return JSON.stringify([tokenTag, auth?.user?.id, auth?.institution?.id]);
  } catch {
    return '';
  }
}

/** Equal members keep their identity in the state. */
export function pickDifferent(members: Partial<RootState>, state: RootState): Partial<RootState> {
  const present = new Map(Object.entries(state));
  return Object.fromEntries(
    Object.entries(members).filter(
      ([key, value]) => JSON.stringify(value) !== JSON.stringify(present.get(key)),
    ),
  );
}

function kindOf(value: unknown): string {
  if (Array.isArray(value)) return 'list';
  return value === null ? 'nothing' : typeof value;
}

/** What is stored, with the initial value wherever another version has stored something else. */
function fit(stored: unknown, initial: unknown): unknown {
  // Such a member may hold anything later.
  if (initial === null || initial === undefined) return stored;
  if (kindOf(stored) !== kindOf(initial)) return initial;
  if (kindOf(initial) !== 'object') return stored;
  const members = new Map(Object.entries(stored as object));
  const fitted = Object.entries(initial).map(([key, value]) => [key, fit(members.get(key), value)]);
  return { ...Object.fromEntries(members), ...Object.fromEntries(fitted) };
}

const initialState = rootReducer(undefined, { type: 'store/start' });

/**
 * The stored state with its token. The app may have been closed between the writes of the two:
 * one without the other is no session, and the user of one must not meet the token of another.
 */
export function fromSnapshot(text: string, token?: string | null): Partial<RootState> {
  const snapshot: RootState & { tokenTag?: number } = JSON.parse(text);
  const { tokenTag } = snapshot;
  const kept = fit(pickKept(snapshot), pickKept(initialState)) as Partial<RootState>;
  return {
    ...kept,
    auth:
      kept.auth && token && tokenTag === tagOf(token)
        ? { ...kept.auth, token }
        : authSlice.getInitialState(),
  };
}
