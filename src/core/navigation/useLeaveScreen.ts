import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import type { ParamsOf, RouteName } from './types';

/** As after any press that leads back: the keyboard closes first. */
const DELAY = 200;

/**
 * How a screen goes when its work is done. By then the user may have gone on: a screen that is closed
 * already changes nothing, and a covered one goes from below. Nobody is asked about unsaved changes.
 */
export function useLeaveScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();

  function leave(next?: { name: string; params?: object }) {
    const state = navigation.getState();
    const place = state.routes.findIndex((route) => route.key === key);
    const isLast = state.routes.length === 1 && !next;
    if (place === -1 || isLast) return;
    const routes = state.routes.flatMap((route) => (route.key === key ? (next ?? []) : route));
    const index = next || state.index < place ? state.index : state.index - 1;
    // The stack itself gives the new route its key.
    navigation.dispatch(CommonActions.reset({ ...state, routes, index } as typeof state));
  }

  return {
    /** For the screen below. */
    leaveScreen: () => void setTimeout(leave, DELAY),
    /** For another one in its place. */
    replaceScreen<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
      setTimeout(() => leave({ name, params }), DELAY);
    },
  };
}
