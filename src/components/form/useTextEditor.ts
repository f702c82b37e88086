import { useState } from 'react';
import { useTrimText } from '@/core/hooks';
import type { Edit } from './useDraft';

/** A text that is typed anew from the stored one each time its editor opens. */
export function useTextEditor(stored: string) {
  const [opened, setOpened] = useState<string>();
  const [text, trimmed, setText] = useTrimText();
  const edit: Edit<{ text: string }> = {
    opened: { text: opened ?? stored },
    changes: { text: trimmed },
    rebase({ text: newest }, changes) {
      if (newest !== undefined) setOpened(newest);
      if (changes?.text !== undefined) setText(changes.text);
    },
  };
  return {
    isEditing: opened !== undefined,
    edit,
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
