import { ActionSheetIOS, Platform } from 'react-native';
import { showOwnSheet } from './ownSheet';
import type { ShowActionSheet } from './types';

const showSystemSheet: ShowActionSheet = (options) =>
  new Promise((resolve) => {
    ActionSheetIOS.showActionSheetWithOptions(options, resolve);
  });

export const showActionSheet = Platform.OS === 'ios' ? showSystemSheet : showOwnSheet;

export { ActionSheetHost } from './ActionSheetHost';
