import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { takeFocus } from '@/platform/browser/takeFocus';

/** Lets whoever comes back to a screen by the keyboard go on where they were. */
export function ScreenFocus({ children }: PropsWithChildren) {
  const screen = useRef<ViewInstance>(null);
  const last = useRef<HTMLElement>(undefined);
  const isShown = useIsFocused();

  useEffect(() => {
    const element: unknown = screen.current;
    if (!isShown || !(element instanceof HTMLElement)) return undefined;
    const heading = element.querySelector<HTMLElement>('h1');
    const place = last.current?.isConnected ? last.current : heading;
    if (place) takeFocus(place);
    const remember = ({ target }: FocusEvent) => {
      if (target instanceof HTMLElement) last.current = target;
    };
    element.addEventListener('focusin', remember);
    return () => element.removeEventListener('focusin', remember);
  }, [isShown]);

  return (
    <View ref={screen} style={styles.screen}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
