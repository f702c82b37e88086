/** On phones a key that belongs to a Japanese conversion never reaches the app. */
export const isComposing = (_event: unknown) => false;
