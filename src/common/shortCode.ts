/** The digits of the short codes; their order must never change, since codes may be kept elsewhere. */
export const passwordBook: readonly string[] = Object.freeze([
  ...'q7Zc0XmK4tRbW9eJyP2sLhD6vGuN1oAiF8zTkB5xUgQ3rMdSwYjCnHpEfVlaOI',
]);

/** Writes a positive whole number as a short code. It only hides the number from a casual reader. */
export function simpleEncrypt(number: number): string {
  let code = '';
  for (let rest = number; rest > 0; rest = Math.floor(rest / passwordBook.length)) {
    code = `${passwordBook[rest % passwordBook.length]}${code}`;
  }
  return code;
}

export function simpleDecrypt(code: string): number {
  return [...code].reduce(
    (number, char) => number * passwordBook.length + passwordBook.indexOf(char),
    0,
  );
}
