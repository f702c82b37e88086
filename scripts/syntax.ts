// Whether every browser that the README names can read the scripts of a built app: one word that it
// does not know, and nothing of the file runs.
import { parse } from 'acorn';
import { globSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';

const YEAR = 2022;
/** Of that year, but new to Safari 16.4: blocks in classes, and patterns that look back. */
const late = /\bstatic\s*\{|\(\?<[=!]/;
/** The viewer of documents asks for newer browsers. */
const VIEWER_YEAR = 2024;

const files = globSync(`${process.argv[2]}/**/*.js`);
if (files.length === 0) throw new Error('There are no scripts to read.');

const failures = files.flatMap((file) => {
  const name = basename(file);
  const text = readFileSync(file, 'utf8');
  const isViewer = name.startsWith('viewer-');
  const show = (at: number) => text.slice(Math.max(0, at - 40), at + 40);
  try {
    parse(text, { ecmaVersion: isViewer ? VIEWER_YEAR : YEAR });
  } catch (error) {
    const at = error instanceof SyntaxError && 'pos' in error ? Number(error.pos) : 0;
    return [`${name}: ${String(error)}: ${show(at)}`];
  }
  const at = isViewer ? -1 : text.search(late);
  return at === -1 ? [] : [`${name}: too new for iPadOS 16: ${show(at)}`];
});
if (failures.length > 0) {
  console.log(failures.join('\n'));
  process.exit(1);
}
