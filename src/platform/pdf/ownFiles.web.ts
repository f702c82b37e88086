/**
 * What documents take for granted instead of bringing it along: Japanese character maps, two symbol
 * fonts, and the decoders of scanned pages.
 */
const files = require.context(
  '../../../node_modules/pdfjs-dist',
  true,
  /\/(cmaps\/(Adobe-Japan1|.*JIS|.*RKSJ|78|83|90|Add|EUC|Ext|Hankaku|Hiragana|Katakana|NWP|Roman|WP|H\.|V\.).*\.bcmap|standard_fonts\/Foxit(Symbol|Dingbats)\.pfb|wasm\/(jbig2|openjpeg)\.wasm)$/,
);

/** Answers the viewer's questions for such files. */
export class OwnFiles {
  async fetch({ filename }: { filename: string }): Promise<Uint8Array> {
    const key = files.keys().find((path) => path.endsWith(`/${filename}`));
    if (!key) throw new Error(`There is no file ${filename}.`);
    const answer = await fetch(files<string>(key));
    if (!answer.ok) throw new Error(`The file ${filename} did not arrive.`);
    return new Uint8Array(await answer.arrayBuffer());
  }
}
