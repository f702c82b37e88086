import { FontDisplay, loadAsync } from 'expo-font';

export const ICON_FONT = 'icomoon';

/** Await this before the splash screen goes, so that no screen shows empty places for its icons. */
export function loadIconFont(): Promise<void> {
  const uri: number = require('~assets/fonts/icomoon.ttf');
  return loadAsync({ [ICON_FONT]: { uri, display: FontDisplay.BLOCK } });
}
