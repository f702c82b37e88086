import { chromium, type Browser } from '@playwright/test';
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { pathToFileURL } from 'node:url';
import { ensureBrowser } from '../lib/browser.ts';
import { encodeGif } from './gif.ts';
import { assets } from './paths.ts';
import { decodePng, encodePng } from './png.ts';

const sources = `${assets}pictures/`;

const FRAME = 100;

/** Draws an SVG file at the width and height that it gives. */
async function render(browser: Browser, file: string) {
  const svg = readFileSync(file, 'utf8');
  const number = (pattern: RegExp) => Number(pattern.exec(svg)?.[1]);
  const [width, height] = [number(/<svg[^>]* width="(\d+)"/), number(/<svg[^>]* height="(\d+)"/)];
  if (!width || !height) throw new Error(`${file} has no size`);
  const page = await browser.newPage({ viewport: { width, height } });
  await page.goto(pathToFileURL(file).href);

  const seconds = number(/ dur="([\d.]+)s"/);
  if (!seconds) return encodePng(decodePng(await page.screenshot({ omitBackground: true })));

  const frames = [];
  for (let time = 0; time < seconds * 1000; time += FRAME) {
    await page.locator('svg').evaluate((root: SVGSVGElement, at) => {
      root.pauseAnimations();
      root.setCurrentTime(at);
    }, time / 1000);
    frames.push(decodePng(await page.screenshot()));
  }
  return encodeGif(frames, FRAME);
}

/** Makes a picture in `assets/app` or `assets/img` of each SVG file in `assets/pictures`. */
export async function buildPictures() {
  const browser = await chromium.launch({ executablePath: ensureBrowser() });
  const files = readdirSync(sources, { recursive: true, encoding: 'utf8' });
  for (const name of files.filter((file) => file.endsWith('.svg'))) {
    const picture = await render(browser, sources + name);
    const kind = picture.toString('latin1', 0, 3) === 'GIF' ? 'gif' : 'png';
    const result = `${assets}${name.replace(/svg$/, kind)}`;
    mkdirSync(dirname(result), { recursive: true });
    writeFileSync(result, picture);
  }
  await browser.close();
}
