import { useLayoutEffect, useRef, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { TopWindow } from '@/platform/browser/TopWindow';
import type { GuideWindowProps } from './types';

/** Begins with the focus on the last button, which goes on. */
export function GuideWindow({ label, onClose, children }: GuideWindowProps) {
  const content = useRef<ComponentRef<typeof View>>(null);

  useLayoutEffect(() => {
    const view: unknown = content.current;
    if (!(view instanceof HTMLElement)) return;
    const buttons = view.querySelectorAll<HTMLElement>('button, [role=button]');
    buttons[buttons.length - 1]?.focus();
  }, []);

  return (
    <TopWindow role="dialog" label={label} align="center" onClose={onClose} isBare>
      <View ref={content} style={StyleSheet.absoluteFill}>
        {children}
      </View>
    </TopWindow>
  );
}
