/** On phones the screen readers keep their place themselves. */
export { Fragment as ScreenFocus } from 'react';
