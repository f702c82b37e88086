import type { ViewStyle } from 'react-native';
import { isAndroid } from '@/core/appInfo';
import { adjustOpacity } from './adjustOpacity';
import { colors } from './colors';

/** The soft shadow that all cards share. */
export const shadow: ViewStyle = isAndroid
  ? { elevation: 1 }
  : { boxShadow: `0 0 5px ${adjustOpacity(colors.shadow.primary, '4D')}` };
