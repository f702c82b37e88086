import { render, screen } from '@testing-library/react-native';
import { AppRegistry, Text } from 'react-native';
import { registerRoot } from '.';
import type { LaunchProperties } from './types';

const Root = ({ isHeadless }: LaunchProperties) => <Text>{isHeadless ? 'hidden' : 'shown'}</Text>;

test.each([
  ['background', 'hidden'],
  ['inactive', 'shown'],
  ['active', 'shown'],
] as const)('a root that iOS makes while the app is %s begins %s', async (state, look) => {
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  registerRoot(() => Root);
  const [, make] = register.mock.lastCall ?? [];
  if (!make) throw new Error('No root was registered.');

  window.device.appState.set(state);
  const Made = make();
  await render(<Made />);
  expect(screen.getByText(look)).toBeTruthy();
});
