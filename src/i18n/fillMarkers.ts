/** Fills "%1", "%2" … of a translated text in one pass: a file called "a%20b.pdf" holds a "%2" too. */
export const fillMarkers = (text: string, ...values: string[]) =>
  text.replace(/%(\d)/g, (marker, number) => values[Number(number) - 1] ?? marker);
