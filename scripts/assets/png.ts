import { crc32, deflateSync, inflateSync } from 'node:zlib';

export interface Pixels {
  width: number;
  height: number;
  /** Red, green, blue and alpha, one byte each. */
  data: Uint8Array;
}

const SIGNATURE = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
const MOST_COLOURS = 256;

function* chunks(png: Buffer) {
  for (let at = SIGNATURE.length; at < png.length;) {
    const length = png.readUInt32BE(at);
    yield {
      type: png.toString('latin1', at + 4, at + 8),
      body: png.subarray(at + 8, at + 8 + length),
    };
    at += length + 12;
  }
}

function paeth(left: number, up: number, corner: number) {
  const [a, b, c] = [
    Math.abs(up - corner),
    Math.abs(left - corner),
    Math.abs(left + up - 2 * corner),
  ];
  if (a <= b && a <= c) return left;
  return b <= c ? up : corner;
}

/** Reads the plain PNG files that a browser writes: eight bits a channel, with or without alpha. */
export function decodePng(png: Buffer): Pixels {
  const parts = [...chunks(png)];
  const header = parts[0]?.body;
  if (!header) throw new Error('This is no PNG file');
  const [width, height] = [header.readUInt32BE(0), header.readUInt32BE(4)];
  const step = header[9] === 6 ? 4 : 3;
  const raw = inflateSync(
    Buffer.concat(parts.filter(({ type }) => type === 'IDAT').map(({ body }) => body)),
  );
  const line = width * step;
  const rows = new Uint8Array(line * height);
  const at = (x: number, y: number) => (x < 0 || y < 0 ? 0 : (rows[y * line + x] ?? 0));
  for (let y = 0; y < height; y++) {
    const filter = raw[y * (line + 1)];
    for (let x = 0; x < line; x++) {
      const [left, up] = [at(x - step, y), at(x, y - 1)];
      const guesses = [
        0,
        left,
        up,
        (left + up) >> 1,
        filter === 4 ? paeth(left, up, x < step ? 0 : at(x - step, y - 1)) : 0,
      ];
      rows[y * line + x] = (raw[y * (line + 1) + 1 + x] ?? 0) + (guesses[filter ?? 0] ?? 0);
    }
  }
  const data = new Uint8Array(width * height * 4).fill(255);
  for (let pixel = 0; pixel < width * height; pixel++) {
    for (let channel = 0; channel < step; channel++) {
      data[pixel * 4 + channel] = rows[pixel * step + channel] ?? 0;
    }
  }
  return { width, height, data };
}

function distance(one: number, other: number) {
  let sum = 0;
  for (const shift of [24, 16, 8, 0])
    sum += (((one >>> shift) & 255) - ((other >>> shift) & 255)) ** 2;
  return sum;
}

/** The most frequent colours that differ enough to need a place each. */
function choosePalette(colours: number[]) {
  for (let closest = 0; ; closest = closest * 1.5 + 3) {
    const palette: number[] = [];
    for (const colour of colours) {
      if (palette.every((known) => distance(known, colour) > closest)) palette.push(colour);
      if (palette.length > MOST_COLOURS) break;
    }
    if (palette.length <= MOST_COLOURS) return palette;
  }
}

/** Reduces a picture to a palette of up to 256 colours. */
export function toPalette(data: Uint8Array) {
  const view = new DataView(data.buffer);
  const counts = new Map<number, number>();
  for (let at = 0; at < data.length; at += 4) {
    const colour = view.getUint32(at);
    counts.set(colour, (counts.get(colour) ?? 0) + 1);
  }
  const colours = [...counts.keys()].sort(
    (one, other) => (counts.get(other) ?? 0) - (counts.get(one) ?? 0) || one - other,
  );
  const palette = choosePalette(colours).sort(
    (one, other) => (one & 255) - (other & 255) || one - other,
  );
  const places = new Map(
    colours.map((colour) => {
      const distances = palette.map((known) => distance(known, colour));
      return [colour, distances.indexOf(Math.min(...distances))];
    }),
  );
  const indexes = new Uint8Array(data.length / 4);
  for (let pixel = 0; pixel < indexes.length; pixel++) {
    indexes[pixel] = places.get(view.getUint32(pixel * 4)) ?? 0;
  }
  return { palette, indexes };
}

function chunk(type: string, body: Uint8Array) {
  const named = Buffer.concat([Buffer.from(type, 'latin1'), body]);
  const [length, check] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(body.length);
  check.writeUInt32BE(crc32(named));
  return Buffer.concat([length, named, check]);
}

/** Writes a picture as a small PNG file with a palette; flat drawings lose nothing that one can see. */
export function encodePng({ width, height, data }: Pixels) {
  const { palette, indexes } = toPalette(data);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3, 0, 0, 0], 8);
  const lines = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y++) {
    lines.set(indexes.subarray(y * width, (y + 1) * width), y * (width + 1) + 1);
  }
  const colours = palette.flatMap((colour) => [
    colour >>> 24,
    (colour >>> 16) & 255,
    (colour >>> 8) & 255,
  ]);
  const alphas = palette.map((colour) => colour & 255).filter((alpha) => alpha < 255);
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(colours)),
    ...(alphas.length > 0 ? [chunk('tRNS', Buffer.from(alphas))] : []),
    chunk('IDAT', deflateSync(lines, { level: 9, memLevel: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
