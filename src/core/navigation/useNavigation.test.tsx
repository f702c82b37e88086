import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useRefocusEffect } from '@/core/hooks';
import type { Navigation } from './types';
import { useNavigation } from './useNavigation';

beforeEach(() => jest.useFakeTimers());

async function openSettings() {
  const Stack = createNativeStackNavigator();
  const container = createNavigationContainerRef();
  const refocused = jest.fn();
  let navigation: Navigation | undefined;
  const Screen = () => {
    navigation = useNavigation();
    return null;
  };
  const List = () => {
    useRefocusEffect(refocused);
    return <Screen />;
  };
  await render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="setting" component={List} />
        <Stack.Screen name="licenseDetail" component={Screen} />
        <Stack.Screen name="license" component={Screen} />
        <Stack.Screen name="aboutUs" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return {
    refocused,
    routes: () => container.getRootState()?.routes.map(({ name }) => name),
    /** From the screen that was drawn last. */
    go: (move: (from: Navigation) => void) => act(async () => navigation && move(navigation)),
    wait: (time: number) => act(() => jest.advanceTimersByTimeAsync(time)),
  };
}

test('an open screen is returned to instead of opened twice, unless it is to be another one', async () => {
  const { go, routes, refocused } = await openSettings();
  await go((from) => from.navigate('licenseDetail', { index: 1 }));
  await go((from) => from.navigate('aboutUs'));
  expect(routes()).toEqual(['setting', 'licenseDetail', 'aboutUs']);
  expect(refocused).not.toHaveBeenCalled();
  await go((from) => from.push('licenseDetail', { index: 2 }));
  expect(routes()).toEqual(['setting', 'licenseDetail', 'aboutUs', 'licenseDetail']);
  await go((from) => from.navigate('setting'));
  expect(routes()).toEqual(['setting']);
  expect(refocused).toHaveBeenCalledTimes(1);
});

test('each step back is taken a moment after its press', async () => {
  const { go, routes, wait } = await openSettings();
  await go((from) => from.navigate('license'));
  await go((from) => from.navigate('aboutUs'));
  await go((from) => from.goBack());
  await wait(150);
  await go((from) => from.goBack());
  expect(routes()).toHaveLength(3);
  await wait(50);
  expect(routes()).toHaveLength(2);
  await wait(150);
  expect(routes()).toEqual(['setting']);
});
