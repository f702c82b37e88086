/** A value as a literal for a script that a page is to run. */
export const toScriptLiteral = (value: unknown): string =>
  // Older engines take both characters for the end of a line.
  JSON.stringify(value).replaceAll('\u2028', '\\u2028').replaceAll('\u2029', '\\u2029');
