import { FontDisplay, loadAsync } from 'expo-font';

export const ICON_FONT = 'icomoon';

const uri: number = require('~assets/fonts/icomoon.ttf');

// Until the font is there its places stay empty, and then fill without a new drawing.
void loadAsync({ [ICON_FONT]: { uri, display: FontDisplay.BLOCK } });
