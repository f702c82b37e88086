import { requireNativeModule } from 'expo';
import { BackgroundSessionState, Location } from 'expo-location/next';
import { Platform } from 'react-native';
import { appState } from '../appState';
import { createQueue } from '../queue';
import type { ForegroundService } from './types';

/** See `modules/foreground-service`. */
interface ForegroundServiceModule {
  setLink(url: string): Promise<void>;
  isIgnoringBatteryOptimizations(): Promise<boolean>;
}

const isAndroid = Platform.OS === 'android';
/** One after another: Android ends an app whose service is stopped before it has begun. */
const inOrder = createQueue();

/** Stopping takes the system a moment, in which it begins nothing new. */
async function waitForRest(attempts = 50): Promise<void> {
  const isResting = Location.getBackgroundSessionStatus().state !== BackgroundSessionState.PENDING;
  if (isResting || attempts === 0) return undefined;
  await new Promise((resolve) => setTimeout(resolve, 100));
  return waitForRest(attempts - 1);
}

const getModule = () => requireNativeModule<ForegroundServiceModule>('ForegroundServiceModule');

/** The library draws its notification anew at each return to the app, and so takes the link off. */
const REDRAWN = 1000;
let stopLinking = () => {};

async function keepLink(url: string) {
  const link = () => getModule().setLink(url);
  stopLinking();
  stopLinking = appState.subscribe((state) => {
    if (state === 'active') setTimeout(() => void link(), REDRAWN);
  });
  await link();
}

export const foregroundService: ForegroundService = {
  start: ({ title, content, deepLinkUrl }) =>
    inOrder(async () => {
      if (!isAndroid) return;
      await waitForRest();
      await Location.ensureBackgroundSessionStarted({
        notificationTitle: title,
        notificationBody: content,
        stopOnTaskRemoved: true,
      });
      await keepLink(deepLinkUrl);
    }),
  stop: () =>
    inOrder(async () => {
      stopLinking();
      if (isAndroid) await Location.stopBackgroundSession();
    }),
  isIgnoringBatteryOptimizations: async () =>
    isAndroid ? getModule().isIgnoringBatteryOptimizations() : true,
};
