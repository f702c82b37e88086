import { useState } from 'react';

/** A state for what arrives later: React drops a value that comes after the screen has closed. */
export const useStateIfMounted = <Value>(initial: Value) => useState(initial);
