import { createContext, use } from 'react';

export const InCardList = createContext(false);

/**
 * For a card: the list around it brings the distances, and makes those of a row equally high. So that no long
 * name stretches them all, its texts end after two lines.
 */
export const useIsInCardList = () => use(InCardList);
