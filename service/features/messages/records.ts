/*
 * Supplies what the message answers start from: the operator's messages, built relative to today,
 * and fixed texts for announcements, expiring systems and help questions.
 */
import { dayFrom } from '../../data/dates.ts';
import type { Start } from '../../data/shared.ts';

const titles = [
  'システムメンテナンスのお知らせ',
  '新機能「連絡帳」のご案内',
  '年度更新の手順について',
  'アプリの最新版を公開しました',
  '夏季休業期間中のサポート窓口について',
  'パスワードの管理にご注意ください',
];

/** Messages of the service's operator; the two newest are unread by everybody. */
export function createMessages({ today, teachers }: Start) {
  // Runs from new to old, 16 days apart: index 0 is 1 day back, index 1 is 17, index 22 is 353.
  // The first 16 are not old. Titles repeat after the sixth.
  return Array.from({ length: 23 }, (_, index) => ({
    _id: `message-${index + 1}`,
    title: titles[index % titles.length] ?? '',
    startDate: dayFrom(today, -index * 16 - 1, 10).toISOString(),
    isOld: index > 15,
    readBy: index < 2 ? [] : teachers.map(({ id }) => id),
  }));
}

/**
 * The link ends in message-1, the id that createMessages gives to its newest message.
 */
export const createAnnouncement = () => ({
  isShow: true,
  content:
    '今週土曜日の22時から24時まで、メンテナンスのためご利用いただけません。\n' +
    '詳しくは[お知らせ](nursery:/public/sp/message-1)をご覧ください。',
});

/** Told to devices whose system is older than the version. */
export const expirationNotices = [
  { system: 'android', version: 29, name: 'Android 9 以前のサポート終了' },
  { system: 'ios', version: 15, name: 'iOS 14 以前のサポート終了' },
].map((notice) => ({
  ...notice,
  content: 'お使いの端末では、まもなくアプリを利用できなくなります。OSを更新してください。',
}));

export const questions = [
  'ログインできないときは',
  '通知が届かないときは',
  '欠席連絡を代理で登録するには',
  'メールアドレスを変更するには',
].map((title, index) => ({
  id: index + 1,
  title,
  answerUrl: `nursery:/public/hc/ja/articles/${index + 1}?from=app&lang=ja`,
}));
