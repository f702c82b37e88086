type Value = number | null | undefined;
type Texts = Readonly<Record<number, string>>;

/** Finds the text of a value, or nothing. */
export const textOf = (texts: Texts) => (value: Value) =>
  value == null ? undefined : texts[value];

/** Finds the text of a value, or the empty text. */
export const textOrEmptyOf = (texts: Texts) => (value: Value) => textOf(texts)(value) ?? '';
