/** Phones keep no history of their own: the tab changes together with the screens. */
export { Fragment as TabAfterScreens } from 'react';
