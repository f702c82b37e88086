import { page } from '../../operations.ts';
import { escapeHtml, htmlPage } from '../../pages.ts';
import { drawPicture } from '../../pictures.ts';
import { json, number, oneOf, optional, text } from '../../shapes.ts';
import { questions } from '../messages/records.ts';

const link = (address: string, title: string) =>
  `<a href="${escapeHtml(address)}">${escapeHtml(title)}</a>`;

/** The public web site, as far as the app leads there. */
export const operations = [
  page('GET /public/sp/:id{.+}', {
    query: {
      type: optional(oneOf('sm')),
      t: optional(json(number)),
      userId: optional(json(number)),
      userName: optional(text),
      target: optional(oneOf('teacher')),
      email: optional(text),
      pt: optional(oneOf('pt')),
    },
    answer: ({ data, params, query }) => {
      const message = data.messages.find(({ _id }) => _id === params.id);
      if (!message) return htmlPage('お知らせ', '<p>お知らせが見つかりません。');
      if (query.userId !== undefined) message.readBy.push(query.userId);
      return htmlPage(message.title, '<p>いつもご利用いただき、ありがとうございます。');
    },
  }),

  page('GET /public/zendesk', {
    query: { subdomain: text, returnTo: text, token: text },
    answer: ({ query }) =>
      htmlPage('ヘルプセンターにログインしました', link(query.returnTo, 'ヘルプを開く')),
  }),

  page('GET /public/hc/ja', {
    answer: () =>
      htmlPage(
        'ヘルプセンター',
        questions
          .map(({ id, title }) => {
            return `<p>${link(`ja/articles/${id}`, title)}`;
          })
          .join(''),
      ),
  }),

  page('GET /public/hc/ja/articles/:id', {
    query: { from: optional(text), lang: optional(text) },
    answer: ({ params }) => {
      const question = questions.find(({ id }) => id === params.id);
      return htmlPage(question?.title ?? 'ヘルプ', '<p>設定画面を開いて、手順に従ってください。');
    },
  }),

  page('GET /public/pictures/kid/:number', {
    answer: ({ params }) => drawPicture('kid', params.number),
  }),
  page('GET /public/pictures/photo/:number', {
    answer: ({ params }) => drawPicture('photo', params.number),
  }),

  // In place of the phone carriers' own sites.
  page('GET /public/mail-help/:carrier', {
    answer: () =>
      htmlPage(
        'メールが届かないときは',
        '<p>ドメイン指定受信の設定で、送信元のドメインを許可してください。',
      ),
  }),

  page('GET /public/signup-protocol', {
    answer: () => htmlPage('利用規約', '<p>このサービスは、自分の端末で試すためのものです。'),
  }),
];
