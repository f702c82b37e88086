import { createListeners } from '@/platform/listeners';
import { createMemory } from './createMemory';

const closeApps: (() => void)[] = [];
afterEach(() => closeApps.splice(0).forEach((close) => close()));

/**
 * What a device keeps while the app comes and goes. Each `openApp` loads the app anew, as after a
 * restart; several at the same time are tabs of one browser.
 */
export function createDevice() {
  const storage = createMemory();
  const secureStorage = createMemory();
  const tabs = createListeners<[tab: symbol]>();

  async function openApp() {
    const own = Symbol('tab');
    const otherTabs = {
      tell: () => tabs.tell(own),
      listen: (listener: () => void) => tabs.add((tab) => tab !== own && listener()),
    };
    jest.resetModules();
    jest.doMock('@/platform/storage', () => ({ storage }));
    jest.doMock('@/platform/secureStorage', () => ({ secureStorage }));
    jest.doMock('@/platform/otherTabs', () => ({ otherTabs }));
    const store = await import('@/core/store');
    const query = await import('@/core/query');
    const session = await import('@/core/session');
    closeApps.push(() => query.queryClient.clear());
    await store.restoreStore();
    return { ...store, ...query, ...session };
  }
  return { storage, secureStorage, openApp };
}

export type App = Awaited<ReturnType<ReturnType<typeof createDevice>['openApp']>>;

/** A complete session without a service. Account 1 has the token "token-1". */
export function putSession({ store, authSlice }: App, id = 1) {
  const { setInstitution, setToken, setUser, setXZrContext } = authSlice.actions;
  store.dispatch(setToken(`token-${id}`));
  store.dispatch(setUser({ id, email: `${id}@hidamari.example`, displayName: '小山 千鶴' }));
  store.dispatch(setXZrContext(`context-${id}`));
  store.dispatch(
    setInstitution({
      id: 10,
      code: 100,
      shortName: 'ひだまり',
      type: 811,
      branch: 1,
      workYear: 2026,
      teacherId: 5,
      teacherType: 1,
    }),
  );
}

/** Lets everything that has been started, but for timers, come to its end. */
export const settle = () => new Promise((resolve) => setTimeout(resolve, 0));
