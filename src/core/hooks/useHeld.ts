import { useState, type Dispatch, type SetStateAction } from 'react';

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
