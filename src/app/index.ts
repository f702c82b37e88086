import 'expo';
import { registerRoot } from '@/platform/launch';
import type * as AppModule from './App';
import { initFirebase } from './initFirebase';

initFirebase();
registerRoot(() => {
  // Only now, so that a launch for a push message loads neither the screens nor the HTTP client.
  return (require('./App') as typeof AppModule).App;
});
