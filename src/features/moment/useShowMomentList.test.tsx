import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useShowMomentList } from './useShowMomentList';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
let showMomentList: ReturnType<typeof useShowMomentList>;

function Editor() {
  showMomentList = useShowMomentList();
  return null;
}

test.each([
  ['a new moment', ['moment', 'momentUpsert'], false, ['moment']],
  ['a draft', ['moment', 'momentDetail', 'momentUpsert'], true, ['moment']],
  [
    'a draft of somebody who has gone on',
    ['moment', 'momentDetail', 'momentUpsert', 'leaveUpsert'],
    true,
    ['moment', 'leaveUpsert'],
  ],
])('after %s its tab shows, and no other screen is lost', async (_, names, isFromDetail, left) => {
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
        <Stack.Screen component={Editor} name="momentUpsert" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => {
    showMomentList('Draft', isFromDetail);
    jest.advanceTimersByTime(200);
  });
  const routes = navigation.getRootState()?.routes ?? [];
  expect(routes.map(({ name }) => name)).toEqual(left);
  expect(routes[0]?.params).toMatchObject({ initTab: 'Draft' });
});
