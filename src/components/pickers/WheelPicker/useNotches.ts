import type { RefObject } from 'react';

/** Phones have no mouse wheel: see the browser's form. */
export const useNotches = (_ref: RefObject<unknown>, _turn: (distance: number) => void) => {};
