import { chromium } from '@playwright/test';
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function succeeds(command: string, args: string[]) {
  return spawnSync(command, args, { stdio: 'ignore' }).status === 0;
}

function output(command: string, args: string[]) {
  return spawnSync(command, args, { encoding: 'utf8' }).stdout?.trim() ?? '';
}

function findBrowser() {
  const own = process.env['CHROMIUM'];
  if (own) return own;
  if (process.platform !== 'win32') {
    for (const name of names) {
      const path = output('sh', ['-c', `command -v ${name}`]);
      if (path) return path;
    }
  }
  const mac = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';
  if (existsSync(mac)) return mac;
  const bundled = chromium.executablePath();
  return existsSync(bundled) ? bundled : undefined;
}

const canInstall = () => process.getuid?.() === 0 && succeeds('sh', ['-c', 'command -v apt-get']);

function aptInstall(names: string[]) {
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const options = { stdio: 'ignore', env } as const;
  const install = ['install', '-y', '--no-install-recommends', ...names];
  if (spawnSync('apt-get', install, options).status === 0) return;
  spawnSync('apt-get', ['update'], options);
  spawnSync('apt-get', install, options);
}

const hasJapaneseFont = () =>
  process.platform !== 'linux' || output('fc-list', [':lang=ja', 'family']) !== '';

/** The path of a Chromium, with a Japanese font beside it; installs both where that is possible. */
export function ensureBrowser(): string {
  const missing = [
    ...(findBrowser() ? [] : ['chromium']),
    ...(hasJapaneseFont() ? [] : ['fontconfig', 'fonts-noto-cjk']),
  ];
  if (missing.length > 0 && canInstall()) {
    console.log(`Installing ${missing.join(', ')} …`);
    aptInstall(missing);
  }
  if (!findBrowser()) {
    spawnSync('playwright', ['install', 'chromium'], { stdio: 'ignore', shell: true });
  }
  const path = findBrowser();
  if (!path) {
    throw new Error(
      'No Chromium was found. Install Chromium or Chrome, or set CHROMIUM to the path of one.',
    );
  }
  if (!hasJapaneseFont()) {
    console.log('No Japanese font was found: install one (Noto Sans CJK, for example).');
  }
  return path;
}
