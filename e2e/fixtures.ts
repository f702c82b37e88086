import { expect, type Page, test as base } from '@playwright/test';
import { accounts } from '../service/accounts.ts';
import { moveClock, testStart } from '../service/clock.ts';
import type { Nursery } from '../service/nursery.ts';
import { startServer } from '../service/server.ts';

type Server = Awaited<ReturnType<typeof startServer>>;

const appDir = process.env['APP_DIR'] ?? 'dist/web';
export const clockChange = testStart - Date.now();

/** The app against a nursery of the test's own, whose journal and failures are at hand. */
export const test = base.extend<
  {
    nursery: Nursery;
    /** Complaints of the nursery that a test brings about on purpose. */
    expectComplaints: RegExp[];
    /** The app of a second member of staff, on another device. */
    colleague: Page;
    /** Whether the service's operator has messages, which are announced above Home. */
    hasMessages: boolean;
  },
  { server: Server }
>({
  server: [
    // The driver wants a pattern here, also when nothing is taken from it.
    // oxlint-disable-next-line no-empty-pattern
    async ({}, use) => {
      const now = () => new Date(Date.now() + clockChange);
      const server = await startServer({ appDir, print: () => undefined, now });
      await use(server);
      await server.close();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ server }, use) => use(server.url),
  expectComplaints: [[], { option: true }],
  hasMessages: [false, { option: true }],
  nursery: [
    async ({ server: { nursery }, expectComplaints, hasMessages }, use) => {
      nursery.reset();
      if (!hasMessages) nursery.data.messages.length = 0;
      await use(nursery);
      const complaints = nursery.journal
        .map(({ method, path, complaint }) => complaint && `${method} ${path}: ${complaint}`)
        .filter((line) => line && !expectComplaints.some((pattern) => pattern.test(line)));
      expect(complaints, 'requests that the nursery did not accept').toEqual([]);
    },
    { auto: true },
  ],
  context: async ({ context }, use) => {
    await context.addInitScript(moveClock, clockChange);
    await use(context);
  },
  page: async ({ page }, use) => watch(page, use),
  colleague: async ({ browser }, use) => {
    const context = await browser.newContext();
    await context.addInitScript(moveClock, clockChange);
    await watch(await context.newPage(), use);
    await context.close();
  },
});

async function watch(page: Page, use: (page: Page) => Promise<void>) {
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(String(error)));
  // The driver would scroll about to find a way round what a closed window leaves for a moment.
  await page.addLocatorHandler(page.getByTestId('doubleTapCover').first(), async () => {});
  await use(page);
  expect(errors, 'errors of the page').toEqual([]);
}

export { expect };

type AccountName = (typeof accounts)[number]['name'];

/** Leaves the pictures that explain the app, which only a new installation shows. */
export async function openApp(page: Page) {
  await page.goto('/');
  const next = page.getByRole('button', { name: 'つぎへ' });
  await next.click();
  await page.getByRole('button', { name: 'はじめる' }).click();
}

export async function signIn(page: Page, name: AccountName) {
  const account = accounts.find((entry) => entry.name === name);
  if (!account) throw new Error(`There is no account "${name}".`);
  if (page.url() === 'about:blank') await openApp(page);
  await page.getByTestId('loginEmail').fill(account.email);
  await page.getByTestId('loginPassword').fill(account.password);
  await page.getByRole('button', { name: 'ログイン', exact: true }).click();
}

/** Opens a page of the gallery, or its list; some stand behind its button "More". */
export async function openGallery(page: Page, name?: string, button?: 'More') {
  await page.getByRole('tab', { name: /^マイページ/ }).click();
  await page.getByText('Demo', { exact: true }).click();
  if (button) await page.getByRole('button', { name: button }).click();
  if (name) await page.getByText(name).click();
}

/** Everything that the page has stored in the browser, as one text. */
export const readStored = (page: Page) =>
  page.evaluate(async () => {
    const settle = <Value>(request: IDBRequest<Value>) =>
      new Promise<Value>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error ?? new Error('The database is closed.'));
      });
    const stored: unknown[] = [{ ...localStorage }, { ...sessionStorage }];
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await settle(indexedDB.open(name));
      for (const store of database.objectStoreNames) {
        const values: unknown[] = await settle(
          database.transaction(store).objectStore(store).getAll(),
        );
        stored.push(...values);
      }
      database.close();
    }
    return JSON.stringify(stored);
  });
