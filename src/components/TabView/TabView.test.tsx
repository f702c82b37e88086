import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { Text } from '@/components/Text';
import { store } from '@/core/store';
import { TabView } from '.';

const { analytics, crashReports } = window.device;

const routes = [
  { key: 'sent', title: 'QK_BACK' },
  { key: 'drafts', title: '下書き', badge: 3 },
];

function Notices({ onIndexChange }: { onIndexChange: (index: number) => void }) {
  const [index, setIndex] = useState(0);
  return (
    <TabView
      navigationState={{ index, routes }}
      onIndexChange={(next) => {
        onIndexChange(next);
        setIndex(next);
      }}
      renderScene={({ route }) => <Text>{`list of ${route.key}`}</Text>}
    />
  );
}

test('a tap on a tab builds and shows its scene, and the logs name the tab untranslated', async () => {
  const onIndexChange = jest.fn(() => crashReports.lines.length);
  await render(
    <Provider store={store}>
      <Notices onIndexChange={onIndexChange} />
    </Provider>,
  );
  expect(screen.getByText('list of sent')).toBeVisible();
  expect(screen.queryByText('list of drafts')).toBeNull();

  await fireEvent.press(screen.getByRole('tab', { name: '下書き 3', selected: false }));
  expect(screen.getByText('list of drafts')).toBeVisible();
  expect(onIndexChange.mock.calls).toEqual([[1]]);
  expect(onIndexChange.mock.results[0]?.value).toBe(0);

  await fireEvent.press(screen.getByRole('tab', { name: '戻る', selected: false }));
  expect(crashReports.lines).toEqual(['Current tab: 下書き', 'Current tab: QK_BACK']);
  expect(analytics.screens.at(-1)).toEqual({ screen_name: 'QK_BACK', screen_class: 'QK_BACK' });
});
