import { CommonActions } from '@react-navigation/native';
import { useNavigation } from '@/core/navigation';
import { getPreviousRoute } from './routes';
import { useBeforeScreenDestroy, type BeforeRemoveEvent } from './useBeforeScreenDestroy';

export const ACTION_TYPES_OF_GO_BACK = ['GO_BACK', 'POP'];

export interface GoBackHandle {
  /** Keeps the screen; has to be called before the handler returns. */
  preventDefault: () => void;
  /** Leaves the screen later, without asking again. */
  goBack: () => void;
}

/** Asks the handler before the user leaves the screen by button, back key, swipe or browser. */
export function useOnGoBack(handler?: (handle: GoBackHandle) => void) {
  const navigation = useNavigation();

  const goBack = () => {
    if (!getPreviousRoute(navigation)) return;
    // A reset is no go-back action, and the route below keeps its key and parameters.
    navigation.dispatch((state) =>
      CommonActions.reset({
        ...state,
        routes: state.routes.slice(0, -1),
        index: state.routes.length - 2,
      }),
    );
  };

  useBeforeScreenDestroy(
    handler &&
      ((event: BeforeRemoveEvent) => {
        if (!ACTION_TYPES_OF_GO_BACK.includes(event.data.action.type)) return;
        handler({ preventDefault: () => event.preventDefault(), goBack });
      }),
  );
}
