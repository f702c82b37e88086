import { execSync } from 'node:child_process';
import { readdirSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import { assets, root } from './paths.ts';
import { readDrawing } from './shapes.ts';

const sources = `${assets}drawings/`;
const results = `${root}src/components/drawings/shapes/`;

function toMember(file: string) {
  return `${basename(file, '.svg')}: ${JSON.stringify(readDrawing(file))},
`;
}

/** Writes each folder of SVG files as one table of shapes, which the app draws without parsing. */
export function buildDrawings() {
  for (const group of readdirSync(sources)) {
    const files = readdirSync(sources + group).sort();
    const members = files.map((file) => toMember(`${sources}${group}/${file}`));
    writeFileSync(
      `${results}${group}.ts`,
      `import type { Shapes } from '../createDrawing';\n\n/** Written by \`npm run assets\`. */\n` +
        `export const ${group} = {\n${members.join('')}} satisfies Record<string, Shapes>;\n`,
    );
  }
  execSync(`oxfmt --write "${results}"`);
}
