import {
  type NavigationProp,
  type ParamListBase,
  useNavigation as useBaseNavigation,
} from '@react-navigation/native';
import { useMemo } from 'react';
import type { RouteName } from './routeNames';
import type { Navigation } from './types';

/** Lets the press, or the keyboard that it closes, come to its end first. */
const GO_BACK_DELAY = 200;

/**
 * How the screens open each other; inside a navigator of a feature's own, by the names of its
 * screens. The object stays the same as long as the screen is open.
 */
export function useNavigation<Name extends string = RouteName>(): Navigation<Name> {
  const navigation = useBaseNavigation<NavigationProp<ParamListBase>>();
  return useMemo(
    () => ({
      ...navigation,
      navigate: (name: string, params?: object) => navigation.navigate(name, params, { pop: true }),
      goBack: () => void setTimeout(navigation.goBack, GO_BACK_DELAY),
    }),
    [navigation],
  );
}

/** The same for the screens before the sign-in. */
export const useUnAuthNavigation = useNavigation;
