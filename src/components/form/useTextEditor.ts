import { useState } from 'react';
import { useTrimText } from '@/core/hooks';

/** A text that is typed anew from the stored one each time its editor opens. */
export function useTextEditor(stored: string) {
  const [isEditing, setIsEditing] = useState(false);
  const [text, trimmed, setText] = useTrimText();
  return {
    isEditing,
    text,
    trimmed,
    setText,
    open() {
      setText(stored);
      setIsEditing(true);
    },
    close: () => setIsEditing(false),
  };
}
