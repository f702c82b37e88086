import type { Page } from '@playwright/test';
import type { Nursery } from '../service/nursery.ts';
import { sampleUrl } from '../service/samples.ts';
import { expect, signIn, test } from './fixtures';

const files = {
  'おたより.pdf': 'letter.pdf',
  '連絡網.pdf': 'contacts.pdf',
  '1.jpg': 'photo-1.jpg',
  '2.jpg': 'photo-2.jpg',
} as const;

/** Opens an event that has some files. */
async function openEvent(page: Page, { data }: Nursery) {
  for (const event of data.events) {
    const attachments = Object.entries(files).map(([fileName, sample]) => ({
      fileName,
      url: sampleUrl({ id: event.institutionId }, 'event', sample),
      size: 1024,
    }));
    Object.assign(event, { attachments });
  }
  await signIn(page, 'principal');
  await page.getByRole('tab', { name: 'カレンダー' }).click();
  await page.getByRole('button', { name: /避難訓練/ }).click();
  await page.getByRole('button', { name: /宛先/ }).click();
  // The files move down, away from a press, when the text above them gets its height.
  const text = page.frameLocator('iframe[srcdoc]').locator('body');
  await expect(text).toBeInViewport({ ratio: 0.9 });
}

async function preview(page: Page, name: string) {
  await page.getByRole('button', { name }).click();
  await page.getByRole('button', { name: 'アプリの中で表示する' }).click();
}

test('a locked document opens with its password, and one that was lost on the way comes again', async ({
  page,
  nursery,
}) => {
  await openEvent(page, nursery);
  await preview(page, '連絡網.pdf');
  const password = page.getByPlaceholder('パスワード');
  await password.fill('wrong');
  await password.press('Enter');
  await page.getByRole('alertdialog').getByRole('button').click();
  await password.fill('hidamari');
  await password.press('Enter');
  await expect(page.getByText('1 / 1')).toBeVisible();
  await expect(page.getByText('緊急連絡網')).toBeAttached();
  await page.getByRole('button', { name: '戻る' }).last().click();

  nursery.failures.next('GET /storage/:blob{.+}', { cut: true });
  await preview(page, 'おたより.pdf');
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('1 / 2')).toBeVisible();
  await page.getByRole('link').first().click();
  await expect(page.getByRole('alertdialog')).toContainText('URLにアクセス');
});

test('pictures open at the pressed one and turn', async ({ page, nursery }) => {
  await openEvent(page, nursery);
  await preview(page, '1.jpg');
  await expect(page.getByText('1 / 2')).toBeVisible();
  await expect(page.getByRole('img', { name: '1.jpg' })).toBeVisible();
  await page.keyboard.press('ArrowRight');
  await expect(page.getByRole('heading', { name: '2.jpg' })).toBeVisible();
  await expect(page.getByText('2 / 2')).toBeVisible();
});

test('a press opens a link of a stored text, and its scripts open nothing', async ({
  page,
  context,
  nursery,
}) => {
  const own = 'rezuvevozer://leave';
  const message = JSON.stringify({ type: 'linking', url: own });
  for (const event of nursery.data.events) {
    event.content = `<script>
      openLink('${own}');
      ReactNativeWebView.postMessage('${message}');
    </script><a href="https://site.example/">案内</a>`;
  }
  await context.route('https://site.example/', (route) => route.fulfill({ body: '' }));
  await openEvent(page, nursery);
  const opened = page.waitForEvent('popup');
  await page.frameLocator('iframe[srcdoc]').getByText('案内').click();
  expect((await opened).url()).toBe('https://site.example/');
  await expect(page.getByRole('button', { name: 'おたより.pdf' })).toBeVisible();
});

test('a browser that cannot run the viewer opens the document in a tab of its own', async ({
  page,
  nursery,
}) => {
  await page.route(/\/viewer-\w+\.js$/, (route) =>
    route.fulfill({ contentType: 'text/javascript', body: '' }),
  );
  await openEvent(page, nursery);
  await preview(page, 'おたより.pdf');
  const tab = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'ファイルを開く' }).click();
  expect((await tab).url()).toMatch(/letter\.pdf/);
});
