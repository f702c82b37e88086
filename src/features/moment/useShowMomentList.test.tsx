import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { useShowMomentList } from './useShowMomentList';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();

function Editor({ isFromDetail }: { isFromDetail: boolean }) {
  const showMomentList = useShowMomentList();
  return <Pressable onPress={() => showMomentList('Draft', isFromDetail)} testID="save" />;
}

test.each([
  ['a new moment', ['moment', 'momentUpsert'], ['moment']],
  ['a draft', ['moment', 'momentDetail', 'momentUpsert'], ['moment']],
  [
    'a draft of somebody who has gone on',
    ['moment', 'momentDetail', 'momentUpsert', 'leaveUpsert'],
    ['moment', 'leaveUpsert'],
  ],
])('after %s its tab shows, and no other screen is lost', async (_, names, left) => {
  jest.useFakeTimers();
  const state = { index: names.length - 1, routes: names.map((name) => ({ name })) };
  await render(
    <NavigationContainer initialState={state} ref={navigation}>
      <Stack.Navigator>
        {['moment', 'momentDetail', 'leaveUpsert'].map((name) => (
          <Stack.Screen key={name} name={name}>
            {() => null}
          </Stack.Screen>
        ))}
        <Stack.Screen name="momentUpsert">
          {() => <Editor isFromDetail={names.includes('momentDetail')} />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await fireEvent.press(screen.getByTestId('save', { includeHiddenElements: true }));
  await act(() => jest.advanceTimersByTime(200));
  const routes = navigation.getRootState()?.routes ?? [];
  expect(routes.map(({ name }) => name)).toEqual(left);
  expect(routes[0]?.params).toMatchObject({ initTab: 'Draft' });
});
