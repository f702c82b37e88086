import { writeFileSync } from 'node:fs';
import { Readable } from 'node:stream';
import { text } from 'node:stream/consumers';
import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';
import { readGlyphs, type Glyph } from './glyphs.ts';
import { assets, root } from './paths.ts';

const FAMILY = 'icomoon';
const EM = 960;

async function toSvgFont(glyphs: Glyph[]) {
  const stream = new SVGIcons2SVGFontStream({
    fontName: FAMILY,
    fontHeight: EM,
    descent: EM / 8,
    round: 1,
  });
  const font = text(stream);
  for (const { name, codePoint, width, path } of glyphs) {
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 24"><path d="${path}"/></svg>`;
    const metadata = { name, unicode: [String.fromCodePoint(codePoint)] };
    stream.write(Object.assign(Readable.from([svg]), { metadata }));
  }
  stream.end();
  return font;
}

function toTable(glyphs: Glyph[]) {
  const key = (name: string) => (/^\w+$/.test(name) ? name : `'${name}'`);
  const rows = glyphs.map(
    ({ name, codePoint }) => `  ${key(name)}: 0x${codePoint.toString(16)},\n`,
  );
  return `/** Written by \`npm run assets\`. */\nexport const glyphMap = {\n${rows.join('')}} as const;\n`;
}

/** Writes the icon font and the table of its names. */
export async function buildFont() {
  const glyphs = readGlyphs();
  const ttf = svg2ttf(await toSvgFont(glyphs), {
    ts: 0,
    description: 'Symbols of the staff app',
    copyright: 'Material Design Icons (Apache-2.0), Noto Sans JP (OFL-1.1)',
    // Without one the tool writes its own.
    url: ' ',
  });
  writeFileSync(`${assets}fonts/${FAMILY}.ttf`, ttf.buffer);
  writeFileSync(`${root}src/components/Icon/glyphMap.ts`, toTable(glyphs));
}
