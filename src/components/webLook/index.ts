/** Phones bring their own focus marks and press feedback, and break lines well in every language. */
export const asWritten = (_text: unknown, _lang: string): object | undefined => undefined;
