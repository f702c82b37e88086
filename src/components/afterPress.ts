/** On phones a press does not take the focus away, so there is nothing to wait for. */
export const afterPress = (callback: () => void) => callback();
