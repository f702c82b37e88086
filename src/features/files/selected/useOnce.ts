import { useState } from 'react';
import { clickOnce } from '@/components/Button';

/** The longest time between the two taps of an impatient finger. */
export const DOUBLE_TAP = 300;

/** Drops the second of two taps, since it would meet what has moved into the place of the first. */
export const useOnce = () => useState(() => clickOnce((act: () => void) => act(), DOUBLE_TAP))[0];
