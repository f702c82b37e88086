import { readFileSync } from 'node:fs';
import { outline } from './letters.ts';
import { assets, modules } from './paths.ts';

const FIRST_CODE_POINT = 0xe900;

const ring =
  'M12 .5A11.5 11.5 0 0 1 12 23.5A11.5 11.5 0 0 1 12 .5Z' +
  'M12 1.6A10.4 10.4 0 0 0 12 22.4A10.4 10.4 0 0 0 12 1.6Z';

const leaf =
  'M5.5 3H6.5V2A1 1 0 0 1 8.5 2V3H15.5V2A1 1 0 0 1 17.5 2V3H18.5A3.5 3.5 0 0 1 22 6.5V18.5' +
  'A3.5 3.5 0 0 1 18.5 22H5.5A3.5 3.5 0 0 1 2 18.5V6.5A3.5 3.5 0 0 1 5.5 3Z' +
  'M3.8 8.2V18.5A1.7 1.7 0 0 0 5.5 20.2H18.5A1.7 1.7 0 0 0 20.2 18.5V8.2Z';

const stampSize = (text: string) => (/^\w+$/.test(text) ? 8.6 : 18 / Math.max(2.15, text.length));

function pathOf(file: string) {
  const path = / d="([^"]+)"/.exec(readFileSync(file, 'utf8'))?.[1];
  if (!path) throw new Error(`${file} holds no path`);
  return path;
}

/** What the sources in `glyphs.json` mean, each drawn on a grid of 24 units; a bare name is `mdi`. */
const makers: Record<string, (value: string) => string> = {
  leaf: (day) => leaf + outline(day, { x: 12, y: 14.2, size: 12 }),
  stamp: (text) => ring + outline(text, { x: 12, y: 12, size: stampSize(text), turn: -13 }),
  digit: (digit) => outline(digit, { x: 7, y: 12, size: 24 }),
  own: (name) => pathOf(`${assets}icons/${name}.svg`),
  mdi: (name) => pathOf(`${modules}@mdi/svg/svg/${name}.svg`),
};

export interface Glyph {
  name: string;
  codePoint: number;
  width: number;
  path: string;
}

/** Every glyph of the icon font, in the order of its code points. */
export function readGlyphs(): Glyph[] {
  const sources: Record<string, string> = JSON.parse(
    readFileSync(`${assets}icons/glyphs.json`, 'utf8'),
  );
  let next = FIRST_CODE_POINT;
  return Object.entries(sources).map(([name, source]) => {
    const [kind = '', value = ''] = source.includes(':') ? source.split(':') : ['mdi', source];
    const make = makers[kind];
    if (!make) throw new Error(`${name}: there is no source "${source}"`);
    const isDigit = kind === 'digit';
    return {
      name,
      codePoint: isDigit ? value.charCodeAt(0) : next++,
      width: isDigit ? 14 : 24,
      path: make(value),
    };
  });
}
