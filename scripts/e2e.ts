// Builds the app and drives it in a browser; names after the command choose among the tests.
import { spawnSync } from 'node:child_process';
import { ensureBrowser } from './lib/browser.ts';
import { localSettings, offline } from './lib/settings.ts';

const env = { ...process.env, ...offline, ...localSettings, CI: '1', CHROMIUM: ensureBrowser() };

function run(command: string, ...args: string[]) {
  const shell = process.platform === 'win32';
  const { status } = spawnSync(command, args, { env, shell, stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
}

run('expo', 'export', '--platform', 'web', '--output-dir', 'dist/web');
run('playwright', 'test', ...process.argv.slice(2));
