/** Browsers tell it of tabs and rows only, unless a button counts as pressed. */
export const asChosen = (isChosen: boolean) => ({ 'aria-pressed': isChosen });
