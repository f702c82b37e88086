import 'expo';
import { registerRoot } from '@/platform/root';
import { initFirebase } from './initFirebase';

initFirebase();
registerRoot(() => {
  // Only now, so that a launch for a push message loads neither the screens nor the HTTP client.
  const { App } = require('./App') as typeof import('./App');
  return App;
});
