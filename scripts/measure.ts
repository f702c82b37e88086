// Measures the production build in a browser and prints the results beside their limits.
import { existsSync } from 'node:fs';
import { clockChange } from '../e2e/fixtures.ts';
import { startServer } from '../service/server.ts';
import { ensureBrowser } from './lib/browser.ts';
import { measureFeatureSizes, measureFirstScreens } from './lib/measure/firstScreens.ts';
import { measureCalendar, measureList } from './lib/measure/motion.ts';
import { openBrowser, type Row } from './lib/measure/page.ts';
import { measureSelectors, measureTabs } from './lib/measure/presses.ts';
import { measureRestart, measureSizes, measureStart } from './lib/measure/starts.ts';
import { localSettings, offline } from './lib/settings.ts';
import { run } from './lib/steps.ts';

const appDir = 'dist/web';
const isKept = process.argv.includes('--keep') && existsSync(appDir);
if (!isKept) {
  const command = `expo export --platform web --output-dir ${appDir}`;
  const { ok } = await run({ name: 'web bundle', command, env: { ...offline, ...localSettings } });
  if (!ok) process.exit(1);
}

const now = () => new Date(Date.now() + clockChange);
const server = await startServer({ appDir, print: () => undefined, now });
const browser = await openBrowser(ensureBrowser());
const bench = { server, browser };
const rows: Row[] = [
  ...(await measureSizes(bench)),
  await measureStart(bench, 1, '0.3 s'),
  await measureStart(bench, 4, '0.8 s'),
  await measureFeatureSizes(bench),
  await measureFirstScreens(bench),
  ...(await measureList(bench)),
  await measureCalendar(bench),
  await measureTabs(bench),
  // These two fill the nursery.
  ...(await measureSelectors(bench)),
  await measureRestart(bench),
];
await browser.close();
await server.close();

const width = Math.max(...rows.map(([what]) => what.length));
console.log(`\n${'what'.padEnd(width)}  measured      limit`);
for (const [what, value, limit] of rows) {
  console.log(`${what.padEnd(width)}  ${value.padEnd(12)}  ${limit}`);
}
