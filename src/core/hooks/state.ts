import { type Dispatch, type SetStateAction, useEffect, useRef, useState } from 'react';

/** Gives the text as typed, the text to send, and the function that sets it. */
export function useTrimText(start?: string | null) {
  const [text, setText] = useState(start || '');
  return [text, text.trim(), setText] as const;
}

/**
 * What a dialog holds until it is confirmed. It starts anew when the dialog opens, and when the key
 * of its start changes meanwhile: a text or number where each drawing brings a new record.
 */
export function useHeld<Held>(
  visible: boolean,
  key: unknown,
  getStart: () => Held,
): [Held, Dispatch<SetStateAction<Held>>] {
  const [held, setHeld] = useState(getStart);
  const [drawn, setDrawn] = useState({ visible, key });
  if (drawn.visible !== visible || !Object.is(drawn.key, key)) {
    setDrawn({ visible, key });
    if (visible) setHeld(getStart);
  }
  return [held, setHeld];
}

/** A state for what arrives later: React drops a value that comes after the screen has closed. */
export const useStateIfMounted = <Value>(initial: Value) => useState(initial);

/** True from when the screen opens until it closes. */
export function useIsMountedRef() {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}
