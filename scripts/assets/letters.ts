import { readFileSync } from 'node:fs';
import { parse, type Font } from 'opentype.js/dist/opentype.mjs';
import svgpath from 'svgpath';
import { modules } from './paths.ts';

const fonts = new Map<number, Font>();

function fontOf(weight: number) {
  const known = fonts.get(weight);
  if (known) return known;
  const file = `${modules}@fontsource/noto-sans-jp/files/noto-sans-jp-japanese-${weight}-normal.woff`;
  const { buffer, byteOffset, byteLength } = readFileSync(file);
  const font = parse(buffer.slice(byteOffset, byteOffset + byteLength));
  fonts.set(weight, font);
  return font;
}

interface Place {
  x: number;
  y: number;
  size: number;
  weight?: number;
  /** Degrees, clockwise. */
  turn?: number;
}

/** The outline of a text as SVG path data, its ink centred on `x` and `y`. */
export function outline(text: string, { x, y, size, weight = 700, turn = 0 }: Place) {
  const font = fontOf(weight);
  for (const letter of text) {
    if (font.charToGlyphIndex(letter) === 0) throw new Error(`The font has no "${letter}"`);
  }
  const path = font.getPath(text, 0, 0, size);
  const box = path.getBoundingBox();
  return svgpath(path.toPathData(3))
    .translate(-(box.x1 + box.x2) / 2, -(box.y1 + box.y2) / 2)
    .rotate(turn)
    .translate(x, y)
    .round(2)
    .toString();
}
