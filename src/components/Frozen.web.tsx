import { useEffectEvent, useLayoutEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import { useIsLeaving } from '@/core/navigation';

/** A field that cannot be reached loses the focus, and whoever types finds it there again after a failure. */
export function Frozen({ isFrozen, ...props }: ViewProps & { isFrozen: boolean }) {
  const isLeaving = useIsLeaving();
  const giveBack = useEffectEvent((field: HTMLElement) => {
    if (isLeaving()) return;
    const focus = () => {
      const holder = document.activeElement;
      // The button of a dialog that has just closed may still hold it.
      const isFree = holder === document.body || holder?.closest('[inert]');
      if (isFree) field.focus({ preventScroll: true });
    };
    // The one that tells of the failure.
    const dialog = document.querySelector('dialog[open]');
    if (dialog) dialog.addEventListener('close', focus, { once: true });
    else focus();
  });
  useLayoutEffect(() => {
    const field = document.activeElement;
    if (!isFrozen || !(field instanceof HTMLElement)) return undefined;
    return () => giveBack(field);
  }, [isFrozen]);

  const frozen: ViewProps & { inert: boolean } = { inert: isFrozen };
  return <View {...frozen} {...props} />;
}
