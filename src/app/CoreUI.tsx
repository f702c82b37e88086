import { SafeAreaProvider } from 'react-native-safe-area-context';
import { isFirstAppStartSlice, useDispatch, useSelector } from '@/core/store';
import { AppNavigator } from './AppNavigator';
import { AppStartGuide } from './AppStartGuide';

const { done } = isFirstAppStartSlice.actions;

export function CoreUI() {
  const dispatch = useDispatch();
  const isFirstAppStart = useSelector((state) => state.isFirstAppStart);

  return (
    <SafeAreaProvider>
      {isFirstAppStart ? <AppStartGuide onDone={() => dispatch(done())} /> : <AppNavigator />}
    </SafeAreaProvider>
  );
}
