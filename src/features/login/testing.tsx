import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { useBizLogInit } from '@/core/bizLog';
import { useAuthCompleted } from '@/core/session';
import { store } from '@/core/store';
import '@/platform/biometrics';
import { renderWithApp } from '@/testing/nursery';
import { findAndPress } from '@/testing/press';
import { LoginRoutes } from './routes';
// Loaded in a test, the larger screens would take up its time.
import './screens/Login';
import './screens/SignUp';
import './screens/Welcome';

const Stack = createNativeStackNavigator();

/** The stack as a start of the app opens it; it goes when the session is complete. */
function SignedOut() {
  useBizLogInit();
  const [firstRoute] = useState(store.getState().auth.token ? 'welcome' : 'login');
  if (useAuthCompleted()) return null;
  return (
    <Stack.Navigator initialRouteName={firstRoute} screenOptions={{ headerShown: false }}>
      {LoginRoutes.map((route) => (
        <Stack.Screen key={route.name} {...route} />
      ))}
    </Stack.Navigator>
  );
}

export const openSignedOut = () => renderWithApp(<SignedOut />);

export const TOKEN_REQUEST = 'POST /auth/token';

export async function signInAs(name: string, password = 'hidamari1') {
  await userEvent.paste(await screen.findByTestId('loginEmail'), `${name}@hidamari.example`);
  await userEvent.paste(screen.getByTestId('loginPassword'), password);
  await findAndPress('ログイン');
}

/** The name of the institution with which the sign-in ends. */
export const findInstitution = () =>
  waitFor(() => {
    const { institution } = store.getState().auth;
    if (!institution) throw new Error('No institution has been entered.');
    return institution.shortName;
  });
