import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { cleanup, configure, render, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { queryClient, QueryClientProvider } from '@/core/query';
import { store } from '@/core/store';
import { unmountWith } from './cleanUp';

// A busy machine takes more than the usual second to load a first screen.
configure({ asyncUtilTimeout: 4000 });
// The library itself lets some time pass first, in which lists and pages go on drawing.
unmountWith(cleanup);

const Stack = createNativeStackNavigator();
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};

interface Options {
  /** What the screen is opened with. */
  params?: object;
}

interface Opened {
  name?: string;
  params?: object;
}

/** A screen that takes the place of another comes with the whole stack. */
type Payload = Opened & { routes?: Opened[] };

function createApp({ params }: Options = {}) {
  const opened: Opened[] = [];
  function remember({ payload }: { payload?: Payload }) {
    const { name, params } = payload?.routes?.at(-1) ?? payload ?? {};
    opened.push({ name, params });
  }
  const wrapper = ({ children }: PropsWithChildren) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>
          <NavigationContainer onUnhandledAction={remember}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="test" initialParams={params}>
                {() => children}
              </Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </QueryClientProvider>
      </Provider>
    </SafeAreaProvider>
  );
  return { wrapper, opened };
}

/**
 * Draws an element as the only screen of the app. `opened` lists the screens that it wanted to open.
 */
export async function renderWithApp(element: ReactElement, options?: Options) {
  const { wrapper, opened } = createApp(options);
  return { ...(await render(element, { wrapper })), opened };
}

/** Runs a state function in such a screen; `result.current` holds what it gives. */
export async function renderHookWithApp<Result>(hook: () => Result, options?: Options) {
  const { wrapper, opened } = createApp(options);
  return { ...(await renderHook(hook, { wrapper })), opened };
}
