/** Marks the one of several buttons that holds at present. */
export const asChosen = (isChosen: boolean) => ({ 'aria-selected': isChosen });
