import type { WebStyle } from '@/components/webStyle';

/** Otherwise the browser scrolls a neighbour in when it looks for a row or moves the focus. */
export const clipped: WebStyle = { overflowX: 'clip', overflowY: 'clip' };
