import { type App, createDevice, putSession, settle } from '@/testing/device';

const HOUR = 60 * 60_000;

async function storeKids() {
  const device = createDevice();
  const app = await device.openApp();
  putSession(app);
  app.queryClient.setQueryData(['kids'], ['結衣']);
  await settle();
  return { device, app };
}

const kids = ({ queryClient }: App) => queryClient.getQueryData(['kids']);

test('data are there at once after a restart, as old as they are', async () => {
  const { device, app } = await storeKids();
  const next = await device.openApp();
  expect(kids(next)).toEqual(['結衣']);
  const updatedAt = ({ queryClient }: App) => queryClient.getQueryState(['kids'])?.dataUpdatedAt;
  expect(updatedAt(next)).toBe(updatedAt(app));
});

test('data from a time when the clock was ahead are shown, but asked for again', async () => {
  const { device } = await storeKids();
  const { entries } = device.storage;
  const [key, snapshot] = [...entries].find(([, text]) => text.includes('結衣')) ?? ['', ''];
  entries.set(key, snapshot.replace(/"updatedAt":\d+/, `"updatedAt":${Date.now() + HOUR}`));
  const { queryClient } = await device.openApp();
  expect(queryClient.getQueryState(['kids'])).toMatchObject({ data: ['結衣'], dataUpdatedAt: 0 });
});

test('data that are old, damaged, of another version or another account are forgotten', async () => {
  const { device } = await storeKids();
  const { entries } = device.storage;
  const [key, snapshot] = [...entries].find(([, text]) => text.includes('結衣')) ?? ['', ''];
  const day = 24 * HOUR;
  const unusable = [
    snapshot.replace(/"time":\d+/, `"time":${Date.now() - day - 1}`),
    snapshot.replace(/"time":\d+/, `"time":${Date.now() + day + HOUR}`),
    snapshot.replace(/"version":"[^"]+"/, '"version":"0.9.0.1"'),
    snapshot.replace('"owner":"1/10"', '"owner":"2/10"'),
    snapshot.slice(0, -9),
  ];
  for (const text of unusable) {
    entries.set(key, text);
    expect(kids(await device.openApp())).toBeUndefined();
    await settle();
    expect(entries.has(key)).toBe(false);
  }
});
