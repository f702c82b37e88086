import { act, renderHook } from '@testing-library/react-native';
import { useOnAppActive, useOnAppStateChange } from './appState';

test('tells the present state first and then each change, to the latest callback', async () => {
  const states: string[] = [];
  const active = jest.fn();
  const { rerender, unmount } = await renderHook(
    (screen: string) => {
      useOnAppStateChange((state) => states.push(`${screen} ${state}`));
      useOnAppActive(active);
    },
    { initialProps: 'first' },
  );
  expect(active).toHaveBeenCalledTimes(1);
  await rerender('second');
  await act(async () => window.device.appState.set('background'));
  await act(async () => window.device.appState.set('active'));
  await unmount();
  window.device.appState.set('inactive');

  expect(states).toEqual(['first active', 'second background', 'second active']);
  expect(active).toHaveBeenCalledTimes(2);
  window.device.appState.set('active');
});
