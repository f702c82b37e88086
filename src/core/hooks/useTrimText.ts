import { useState } from 'react';

/** Gives the text as typed, the text to send, and the function that sets it. */
export function useTrimText(start?: string | null) {
  const [text, setText] = useState(start || '');
  return [text, text.trim(), setText] as const;
}
