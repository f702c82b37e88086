import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { namePage } from '@/platform/browser/namePage';
import { CONTROLS, isInSight, takeFocus } from '@/platform/browser/takeFocus';

/**
 * What has the focus, and then what takes its place if it goes: what had it before and lies covered now, what
 * follows it, or else what precedes it.
 */
function listPlaces(screen: HTMLElement, focused: HTMLElement, former: HTMLElement[]) {
  const controls = [...screen.querySelectorAll<HTMLElement>(CONTROLS)];
  const place = controls.indexOf(focused);
  return [
    focused,
    ...former.slice(0, 2).filter((element) => element.closest('[inert]')),
    ...controls.slice(place + 1),
    ...controls.slice(0, Math.max(0, place)).reverse(),
  ];
}

/** How much of what is in sight each key scrolls by. */
const scrollKeys: Partial<Record<string, number>> = {
  ArrowUp: -0.06,
  ArrowDown: 0.06,
  PageUp: -0.9,
  PageDown: 0.9,
  ' ': 0.9,
};

const canScroll = (element: Element) =>
  element.scrollHeight > element.clientHeight &&
  ['auto', 'scroll'].includes(getComputedStyle(element).overflowY) &&
  isInSight(element);

/** A browser scrolls what holds the focus, and the heading with which a screen begins stands above the content. */
function scrollContent(screen: HTMLElement, { key, shiftKey, target }: KeyboardEvent) {
  const share = scrollKeys[key];
  if (!share || !(target instanceof Element) || !target.matches('h1')) return;
  const content = [...screen.querySelectorAll('*')].find(canScroll);
  const direction = key === ' ' && shiftKey ? -1 : 1;
  content?.scrollBy(0, direction * share * content.clientHeight);
}

/**
 * Lets the keyboard go on where it was, for whoever comes back to a screen, and for whoever has pressed a
 * control that went with its work.
 */
export function ScreenFocus({ children }: PropsWithChildren) {
  const view = useRef<ViewInstance>(null);
  const places = useRef<HTMLElement[]>([]);
  const isShown = useIsFocused();

  useEffect(() => {
    const screen: unknown = view.current;
    if (!isShown || !(screen instanceof HTMLElement)) return undefined;
    const goOn = () => {
      const place = [...places.current, ...screen.querySelectorAll('h1')].find(isInSight);
      if (place) takeFocus(place);
    };
    const remember = ({ target }: FocusEvent) => {
      if (target instanceof HTMLElement) {
        places.current = listPlaces(screen, target, places.current);
      }
    };
    const replace = (event: KeyboardEvent) => {
      const [last] = places.current;
      if (event.key !== 'Tab' || !last || isInSight(last)) return;
      const { activeElement } = document;
      goOn();
      if (document.activeElement !== activeElement) event.preventDefault();
    };
    const scroll = (event: KeyboardEvent) => scrollContent(screen, event);
    // The heading of the screen does that, if it has one.
    if (!screen.querySelector('h1')) namePage();
    goOn();
    screen.addEventListener('focusin', remember);
    screen.addEventListener('keydown', scroll);
    window.addEventListener('keydown', replace, true);
    return () => {
      screen.removeEventListener('focusin', remember);
      screen.removeEventListener('keydown', scroll);
      window.removeEventListener('keydown', replace, true);
    };
  }, [isShown]);

  return (
    <View ref={view} style={styles.screen}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
