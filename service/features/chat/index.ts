import { readFile } from 'node:fs/promises';
import { page } from '../../operations.ts';
import { htmlPage } from '../../pages.ts';
import { text } from '../../shapes.ts';

const types = { 'index.html': 'text/html; charset=utf-8', 'page.js': 'text/javascript' };

async function file(name: keyof typeof types) {
  const body = await readFile(new URL(`page/${name}`, import.meta.url));
  return new Response(new Uint8Array(body), { headers: { 'content-type': types[name] } });
}

/** The chat's own web application, a small one. */
export const operations = [
  page('GET /chat-page', { answer: () => file('index.html') }),
  page('GET /chat-page/', { answer: () => file('index.html') }),
  page('GET /chat-page/page.js', { answer: () => file('page.js') }),
  page('GET /chat-page/help', {
    answer: () => htmlPage('チャットの使い方', '<p>相手を選んで、メッセージを送ります。'),
  }),
  page('GET /chat-page/files/plan', {
    query: { 'response-content-disposition': text },
    answer: ({ query }) =>
      new Response('明日の予定\n10:00 お誕生会\n', {
        headers: {
          'content-type': 'text/plain; charset=utf-8',
          'content-disposition': query['response-content-disposition'],
        },
      }),
  }),
];
