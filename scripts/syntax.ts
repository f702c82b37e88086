// Whether every browser that the README names can read the scripts of a built app: one word that it
// does not know, and nothing of the file runs.
import { parse } from 'acorn';
import { globSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';

/** What iPadOS 16.4, Chrome 100 and Firefox 115 know. */
const YEAR = 2022;
/** The viewer of documents asks for newer browsers. */
const VIEWER_YEAR = 2024;

const files = globSync(`${process.argv[2]}/**/*.js`);
if (files.length === 0) throw new Error('There are no scripts to read.');

const failures = files.flatMap((file) => {
  const name = basename(file);
  const text = readFileSync(file, 'utf8');
  try {
    parse(text, { ecmaVersion: name.startsWith('viewer-') ? VIEWER_YEAR : YEAR });
    return [];
  } catch (error) {
    const at = error instanceof SyntaxError && 'pos' in error ? Number(error.pos) : 0;
    return [`${name}: ${String(error)}: ${text.slice(Math.max(0, at - 40), at + 40)}`];
  }
});
if (failures.length > 0) {
  console.log(failures.join('\n'));
  process.exit(1);
}
