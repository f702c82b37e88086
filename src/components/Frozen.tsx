import { useEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import { keyboard } from '@/platform/keyboard';

/**
 * Takes neither presses nor keys while its content is being saved: what was typed meanwhile would be
 * lost with the closing screen.
 */
export function Frozen({ isFrozen, ...props }: ViewProps & { isFrozen: boolean }) {
  useEffect(() => {
    if (isFrozen) keyboard.dismiss();
  }, [isFrozen]);
  return (
    <View
      // A view that comes and goes with the freezing would take its fields off the screen for a moment.
      collapsable={false}
      pointerEvents={isFrozen ? 'none' : 'auto'}
      {...props}
    />
  );
}
