import type { KeyboardEvent } from 'react';

/** The browser presses a focused button itself, but not a link that has no address. */
export const pressWithEnter = {
  onKeyDown: ({ key, currentTarget }: KeyboardEvent<HTMLElement>) => {
    if (key === 'Enter' && currentTarget.tagName === 'A') currentTarget.click();
  },
};
