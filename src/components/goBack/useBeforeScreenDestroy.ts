import {
  usePreventRemoveContext,
  useRoute,
  type EventArg,
  type NavigationAction,
} from '@react-navigation/native';
import { useEffect, useId, useInsertionEffect } from 'react';
import { useNavigation } from '@/core/navigation';

export type BeforeRemoveEvent = EventArg<'beforeRemove', true, { action: NavigationAction }>;

/** Tells when the screen is about to be removed; without a handler nothing is watched. */
export function useBeforeScreenDestroy(handler?: (event: BeforeRemoveEvent) => void) {
  const navigation = useNavigation();
  useAskBeforeSwipe(handler !== undefined);
  useEffect(
    () => handler && navigation.addListener('beforeRemove', handler),
    [navigation, handler],
  );
}

/**
 * After a back swipe the native stack has dropped the screen before any listener hears of it.
 * A marked screen stays, and the swipe arrives as an ordinary action that can be cancelled.
 */
function useAskBeforeSwipe(isAsking: boolean) {
  const id = useId();
  const { key } = useRoute();
  const { setPreventRemove, notifyPreventRemove } = usePreventRemoveContext();

  useInsertionEffect(() => {
    setPreventRemove(id, key, isAsking);
    return () => setPreventRemove(id, key, false);
  }, [setPreventRemove, id, key, isAsking]);

  useEffect(() => {
    notifyPreventRemove();
    return notifyPreventRemove;
  }, [notifyPreventRemove, id, key, isAsking]);
}
