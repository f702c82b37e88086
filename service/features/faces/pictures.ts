import { WrongRequest } from '../../shapes.ts';

const LENGTH = 4;
const png = [137, 80, 78, 71];

/** Parts one behind the other, each as its length (four bytes, the highest first) and its bytes. */
function split(body: Uint8Array): Uint8Array[] {
  const lengths = new DataView(body.buffer, body.byteOffset, body.byteLength);
  const parts: Uint8Array[] = [];
  for (let at = 0; at < body.length;) {
    if (at + LENGTH > body.length) throw new WrongRequest('body ends within a length');
    const end = at + LENGTH + lengths.getUint32(at);
    if (end > body.length) throw new WrongRequest('body is shorter than it says');
    parts.push(body.subarray(at + LENGTH, end));
    at = end;
  }
  return parts;
}

/** A body with a tag, which may be empty, and PNG files; those as texts, which are easily compared. */
export const taggedPictures = {
  read(value: unknown, at: string) {
    if (!(value instanceof Uint8Array)) throw new WrongRequest(`${at} should be a stream of bytes`);
    const [tag, ...pictures] = split(value);
    if (!pictures.every((picture) => png.every((byte, index) => picture[index] === byte)))
      throw new WrongRequest(`${at} should hold PNG files`);
    return {
      tag: new TextDecoder().decode(tag),
      pictures: pictures.map((picture) => Buffer.from(picture).toString('base64')),
    };
  },
};
