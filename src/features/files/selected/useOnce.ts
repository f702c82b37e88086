import { useState } from 'react';
import { clickOnce } from '@/components/Button';

const DOUBLE_TAP = 300;

/**
 * A chip that goes leaves its place to the next one, which the second tap of an impatient finger must
 * not take away, too.
 */
export const useOnce = () => useState(() => clickOnce((act: () => void) => act(), DOUBLE_TAP))[0];
