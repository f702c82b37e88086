import { type Result, run } from './steps.ts';

export async function check(unitTests = 'jest'): Promise<Result[]> {
  const results = await Promise.all([
    run({ name: 'types of the phones', command: 'tsc --noEmit -p tsconfig.json' }),
    run({ name: 'types of the browser', command: 'tsc --noEmit -p tsconfig.web.json' }),
    run({ name: 'lint', command: 'oxlint --type-aware' }),
    run({ name: 'unused code', command: 'knip --include files,exports --no-progress' }),
    run({ name: 'format', command: 'oxfmt --check .' }),
    run({ name: 'native packages', command: 'node scripts/nativePackages.ts' }),
  ]);
  // Alone, since they have limits of time.
  return [...results, await run({ name: 'unit and screen tests', command: unitTests })];
}
