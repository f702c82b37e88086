import { useLayoutEffect, type RefObject } from 'react';

/** Does what `field-sizing` of the style sheet does in newer browsers. */
export function useGrowing(field: RefObject<unknown>, text?: string, isOn = false) {
  useLayoutEffect(() => {
    const element = field.current;
    if (!isOn || !(element instanceof HTMLElement) || CSS.supports('field-sizing: content')) return;
    // What stands around it must not shrink meanwhile, or the page would jump.
    const frame = element.parentElement?.style;
    frame?.setProperty('min-height', `${element.parentElement?.offsetHeight}px`);
    element.style.setProperty('height', 'auto');
    element.style.setProperty('height', `${element.scrollHeight}px`);
    frame?.removeProperty('min-height');
  }, [field, text, isOn]);
}
