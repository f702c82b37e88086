import { once } from 'node:events';
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { type IncomingMessage, request, type RequestOptions } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { WebSocket } from 'ws';
import { startServer } from './server.ts';

let folder: string;
let server: Awaited<ReturnType<typeof startServer>>;
/** The same app as the bundler delivers it. */
let passing: typeof server;

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'app-'));
  await mkdir(join(folder, 'js'));
  await writeFile(join(folder, 'index.html'), '<head></head><h1>app</h1>');
  await writeFile(join(folder, 'js', 'main-0123456789abcdef0123.js'), 'start();'.repeat(200));
  server = await startServer({ appDir: folder, print: () => {} });
  passing = await startServer({ appProxy: server.url, print: () => {} });
});
afterAll(async () => {
  await passing.close();
  await server.close();
  await rm(folder, { recursive: true });
});

function send(path: string, options: RequestOptions = {}, body = '') {
  return new Promise<IncomingMessage>((resolve, reject) => {
    const sent = request(new URL(path, server.url), options);
    sent.on('response', resolve).on('error', reject).end(body);
  });
}

test('serves the built app, compressed, with its page for every screen', async () => {
  const script = '/js/main-0123456789abcdef0123.js';
  const packed = await send(script, { headers: { 'accept-encoding': 'gzip, deflate, br' } });
  expect(packed.headers).toMatchObject({
    'content-encoding': 'br',
    'cache-control': expect.stringContaining('immutable'),
  });
  expect((await text(packed)).length).toBeLessThan(100);
  expect(await text(await send(script))).toContain('start();start();');

  const screen = await send('/notice/5');
  expect(screen.headers['cache-control']).toBe('no-cache');
  expect(await text(screen)).toContain('<h1>app</h1>');
  for (const path of ['/js/old.js', '/..%2f..%2fetc%2fpasswd', '/..%2fapp.js']) {
    expect((await send(path)).statusCode).toBe(404);
  }
});

test('pushes messages to the pages of the app, also while the bundler makes them', async () => {
  const { url, nursery } = passing;
  const page = await send(url, { headers: { accept: 'text/html', 'accept-encoding': 'br' } });
  expect(await text(page)).toContain('/nursery/pushes');

  const socket = new WebSocket(`${url.replace('http', 'ws')}/nursery/pushes`);
  await once(socket, 'open');
  const heard = once(socket, 'message');
  nursery.data.pushTokens.push({ token: 'tablet', email: 'teacher@hidamari.example' });
  nursery.push([{ email: 'teacher@hidamari.example' }], '新しい業務連絡', { category: 'task' });
  const [push] = await heard;
  expect(JSON.parse(String(push))).toMatchObject({
    tokens: ['tablet'],
    message: { notification: { title: '新しい業務連絡' }, data: { extras: '{"category":"task"}' } },
  });
});

test('cuts the connection when a browser test asks for it', async () => {
  const order = { operation: 'GET profile/zt/user', failure: { cut: true }, times: 1 };
  await send('/nursery/failures', { method: 'POST' }, JSON.stringify(order));
  const path = '/api/teaching/v4/profile/zt/user';
  await expect(send(path).then(text)).rejects.toMatchObject({ code: 'ECONNRESET' });
  expect(await send(path)).toMatchObject({ statusCode: 400 });
});

test('lets pages of other origins send the headers of the app', async () => {
  const names = ['authorization', 'ignoreretry', 'x-zr-client', 'x-zr-context', 'x-ms-blob-type'];
  const headers = { origin: 'http://localhost:8081', 'access-control-request-method': 'PUT' };
  const { headers: allowed } = await send('/api/vc', { method: 'OPTIONS', headers });
  const allowedNames = allowed['access-control-allow-headers']?.split(',');
  expect(allowedNames).toEqual(expect.arrayContaining(names));
  expect(allowed['access-control-allow-methods']).toContain('PUT');
});
