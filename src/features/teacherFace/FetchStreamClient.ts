const LENGTH = 4;

/** Copied into bytes of their own, since a view would be sent with all that lies beside it. */
function join(parts: ArrayLike<number>[]): Uint8Array<ArrayBuffer> {
  const total = parts.reduce((sum, { length }) => sum + LENGTH + length, 0);
  const body = new Uint8Array(total);
  const lengths = new DataView(body.buffer);
  let at = 0;
  for (const part of parts) {
    lengths.setUint32(at, part.length);
    body.set(part, at + LENGTH);
    at += LENGTH + part.length;
  }
  return body;
}

export const FetchStreamClient = {
  /**
   * The tag, empty if there is none, and the pictures in their order: each as its length in four bytes,
   * the highest first, and its bytes.
   */
  buildFetchStream: (pictures: ArrayLike<number>[], tag?: number) =>
    join([
      Array.from(tag === undefined ? '' : String(tag), (digit) => digit.charCodeAt(0)),
      ...pictures,
    ]),
};
