import { toPalette, type Pixels } from './png.ts';

const BITS = 8;
const MOST_CODES = 4096;

/** Packs codes of a growing number of bits, the lowest bit first. */
function createBitWriter() {
  const bytes: number[] = [];
  let [held, count] = [0, 0];
  return {
    write(code: number, size: number) {
      held |= code << count;
      for (count += size; count >= 8; count -= 8) {
        bytes.push(held & 255);
        held >>>= 8;
      }
    },
    end: () => [...bytes, held & 255],
  };
}

/** The compression that GIF files prescribe (LZW). */
function compress(indexes: Uint8Array) {
  const clear = 1 << BITS;
  const writer = createBitWriter();
  let table = new Map<number, number>();
  let [next, size] = [clear + 2, BITS + 1];
  writer.write(clear, size);
  let prefix = indexes[0] ?? 0;
  for (const index of indexes.subarray(1)) {
    const key = prefix * 256 + index;
    const known = table.get(key);
    if (known !== undefined) {
      prefix = known;
      continue;
    }
    writer.write(prefix, size);
    prefix = index;
    if (next === MOST_CODES) {
      writer.write(clear, size);
      table = new Map();
      [next, size] = [clear + 2, BITS + 1];
    } else {
      if (next === 1 << size) size++;
      table.set(key, next++);
    }
  }
  writer.write(prefix, size);
  writer.write(clear + 1, size);
  return writer.end();
}

function* blocks(bytes: number[]) {
  for (let at = 0; at < bytes.length; at += 255) {
    const block = bytes.slice(at, at + 255);
    yield [block.length, ...block];
  }
  yield [0];
}

/** Asks for endless repetition. */
const REPEAT = [0x21, 0xff, 11, ...Buffer.from('NETSCAPE2.0'), 3, 1, 0, 0, 0];

const short = (value: number) => [value & 255, value >> 8];
const WHITE = 0xffffffff;

/** Writes frames of one size as an endless animation, in which white is transparent. */
export function encodeGif(frames: Pixels[], delay: number) {
  const [first] = frames;
  if (!first) throw new Error('An animation needs a frame');
  const { width, height } = first;
  const all = Buffer.concat(frames.map(({ data }) => data));
  const { palette, indexes } = toPalette(new Uint8Array(all));
  const colours = palette.flatMap((colour) => [
    colour >>> 24,
    (colour >>> 16) & 255,
    (colour >>> 8) & 255,
  ]);
  const pictures = frames.flatMap((_, frame) => [
    [0x21, 0xf9, 4, 0b1001, ...short(delay / 10), palette.indexOf(WHITE), 0],
    [0x2c, ...short(0), ...short(0), ...short(width), ...short(height), 0, BITS],
    ...blocks(compress(indexes.subarray(frame * width * height, (frame + 1) * width * height))),
  ]);
  return Buffer.from([
    ...Buffer.from('GIF89a'),
    ...short(width),
    ...short(height),
    0xf0 | (BITS - 1),
    0,
    0,
    ...colours,
    ...Array<number>(256 * 3 - colours.length).fill(0),
    ...REPEAT,
    ...pictures.flat(),
    0x3b,
  ]);
}
