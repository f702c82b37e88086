import type { RefObject } from 'react';

/** Phones let a field grow by themselves, as do newer browsers. */
export const useGrowing = (_field: RefObject<unknown>, _text?: string, _isOn?: boolean) => {};
