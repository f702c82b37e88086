import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { demoPages, moreDemoPages } from '../demoPages';
import { DemoHome } from './DemoHome';
import { DemoMore } from './DemoMore';

const Stack = createNativeStackNavigator();

export function Demo() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'slide_from_right' }}>
      <Stack.Screen name="DemoHome" component={DemoHome} />
      <Stack.Screen name="DemoMore" component={DemoMore} />
      {Object.entries({ ...demoPages, ...moreDemoPages }).map(([name, page]) => (
        <Stack.Screen key={name} name={name} component={page} />
      ))}
    </Stack.Navigator>
  );
}
