import type { KeyboardEvent } from 'react';

/** The browser presses a focused button itself, but no other text. */
export const pressWithEnter = {
  onKeyDown: ({ key, currentTarget }: KeyboardEvent<HTMLElement>) => {
    if (key === 'Enter' && currentTarget.tagName !== 'BUTTON') currentTarget.click();
  },
};
