// Everything that must hold before a change lands.
import { rmSync } from 'node:fs';
import { ensureBrowser } from './lib/browser.ts';
import { readBrowserReport } from './lib/browserReport.ts';
import { check } from './lib/checks.ts';
import { copyForPrebuild } from './lib/prebuild.ts';
import { localSettings, offline } from './lib/settings.ts';
import { inOrder, run, type Result } from './lib/steps.ts';

const env = { ...offline, ...localSettings, CI: '1', CHROMIUM: ensureBrowser() };
const bundle = (platform: string) => ({
  name: `${platform} bundle`,
  command: `expo export --platform ${platform} --source-maps external --output-dir dist/${platform}`,
  env,
});

const results: Result[] = [];
results.push(...(await check()), await run(bundle('web')));
results.push(
  await run({ name: 'syntax of the browser', command: 'node scripts/syntax.ts dist/web' }),
);

// Alone, since they have limits of time. A hiccup of the machine costs a second try, not the landing.
results.push(await run({ name: 'browser tests', command: 'playwright test --retries=1', env }));

const copy = copyForPrebuild();
const prebuild = `cd ${copy} && expo prebuild --no-install --platform all`;
const native = [
  bundle('android'),
  bundle('ios'),
  { name: 'native projects', command: prebuild, env },
  { name: 'list of licences', command: 'node scripts/licences.ts --check' },
];
results.push(...(await inOrder(native)));
rmSync(copy, { recursive: true, force: true });

const browser = readBrowserReport();
const units = results.find(({ name }) => name === 'unit and screen tests')?.output ?? '';
const count = (text: string) =>
  Number(new RegExp(`^Tests:.*?(\\d+) ${text}`, 'm').exec(units)?.[1] ?? 0);

const steps = results.filter(({ ok }) => !ok).length;
const passed = count('passed') + browser.passed;
const failed = Math.max(steps, count('failed') + browser.failed);
for (const test of browser.flaky) console.log(`\nflaky: ${test}`);
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed === 0 ? 0 : 1);
