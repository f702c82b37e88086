import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { demoPages } from '../demoPages';
import { DemoHome } from './DemoHome';

const Stack = createNativeStackNavigator();

export function Demo() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'slide_from_right' }}>
      <Stack.Screen name="DemoHome" component={DemoHome} />
      {Object.entries(demoPages).map(([name, page]) => (
        <Stack.Screen key={name} name={name} component={page} />
      ))}
    </Stack.Navigator>
  );
}
