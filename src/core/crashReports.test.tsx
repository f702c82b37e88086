import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { initUserIdForFirebaseCrashlytics, useNavStackLogForCrashlytics } from './crashReports';

const { crashReports } = window.device;

test('reports carry the account, if there is one, and the way through the screens', async () => {
  initUserIdForFirebaseCrashlytics();
  expect(crashReports.userId).toBeUndefined();
  initUserIdForFirebaseCrashlytics(7);
  expect(crashReports.userId).toBe('7');

  const Stack = createNativeStackNavigator();
  const container = createNavigationContainerRef<Record<string, undefined>>();
  function Screens() {
    useNavStackLogForCrashlytics();
    return (
      <Stack.Navigator>
        <Stack.Screen name="home">{() => null}</Stack.Screen>
        <Stack.Screen name="leave">{() => null}</Stack.Screen>
      </Stack.Navigator>
    );
  }
  await render(
    <NavigationContainer ref={container}>
      <Screens />
    </NavigationContainer>,
  );
  await act(async () => container.navigate('leave'));
  expect(crashReports.lines.at(-1)).toBe('Navigated to leave');
});
