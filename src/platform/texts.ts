/** The members of a record that are texts; a message's data holds no others. */
export function textsOf(record: object): Record<string, string> {
  const texts: Record<string, string> = {};
  for (const [name, value] of Object.entries(record)) {
    if (typeof value === 'string') texts[name] = value;
  }
  return texts;
}
