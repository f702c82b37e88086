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
  return <View pointerEvents={isFrozen ? 'none' : 'auto'} {...props} />;
}
