import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import type { TextInstance } from 'react-native';
import { namePage } from '@/platform/browser/namePage';
import { takeFocus } from '@/platform/browser/takeFocus';

/** Names the page after the heading of the screen on show, where the keyboard begins with a new screen. */
export function useHeading() {
  const heading = useRef<TextInstance>(null);
  const navigation = use(NavigationContext);

  useEffect(() => {
    const element: unknown = heading.current;
    // A window above the screen has a name of its own.
    if (!navigation || !(element instanceof HTMLElement) || element.closest('dialog')) return;
    const name = () => namePage(element.textContent);
    if (navigation.isFocused()) name();
    return navigation.addListener('focus', name);
  });

  useEffect(() => {
    const element: unknown = heading.current;
    if (navigation?.isFocused() && element instanceof HTMLElement) takeFocus(element);
  }, [navigation]);
  return heading;
}
