import { readFileSync } from 'node:fs';
import { parse } from 'opentype.js/dist/opentype.mjs';
import { modules } from './paths.mjs';

const fonts = new Map();

function fontOf(weight) {
  if (!fonts.has(weight)) {
    const file = `${modules}@fontsource/noto-sans-jp/files/noto-sans-jp-japanese-${weight}-normal.woff`;
    const { buffer, byteOffset, byteLength } = readFileSync(file);
    fonts.set(weight, parse(buffer.slice(byteOffset, byteOffset + byteLength)));
  }
  return fonts.get(weight);
}

/** The outline of a text as SVG path data, its ink centred on `x` and `y`. */
export function outline(text, { x, y, size, weight = 700, turn = 0 }) {
  const font = fontOf(weight);
  for (const letter of text) {
    if (font.charToGlyphIndex(letter) === 0) throw new Error(`The font has no "${letter}"`);
  }
  const path = font.getPath(text, 0, 0, size);
  const box = path.getBoundingBox();
  const [middleX, middleY] = [(box.x1 + box.x2) / 2, (box.y1 + box.y2) / 2];
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  const move = (command, nameX, nameY) => {
    if (command[nameX] === undefined) return;
    const [dx, dy] = [command[nameX] - middleX, command[nameY] - middleY];
    command[nameX] = x + dx * cos - dy * sin;
    command[nameY] = y + dx * sin + dy * cos;
  };
  for (const command of path.commands) {
    move(command, 'x', 'y');
    move(command, 'x1', 'y1');
    move(command, 'x2', 'y2');
  }
  return path.toPathData(2);
}
