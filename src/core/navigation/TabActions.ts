import { TabActions as BaseTabActions } from '@react-navigation/native';
import type { RouteName } from './types';

export const TabActions = {
  /** To be dispatched by a screen: shows another tab. */
  jumpTo: (name: RouteName, params?: object) => BaseTabActions.jumpTo(name, params),
};
