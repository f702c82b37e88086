import { useState } from 'react';
import { useTrimText } from '@/core/hooks';

/** A text that is typed anew from the stored one each time its editor opens. */
export function useTextEditor(stored: string) {
  const [opened, setOpened] = useState<string>();
  const [text, trimmed, setText] = useTrimText();
  return {
    isEditing: opened !== undefined,
    /** The stored text from which the typing began. */
    opened: opened ?? stored,
    text,
    trimmed,
    setText,
    open() {
      setText(stored);
      setOpened(stored);
    },
    close: () => setOpened(undefined),
  };
}
