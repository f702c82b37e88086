import type { TextTable } from '../types';

export const sm = {
  SM_ALERT_TITLE: { ja_jp: 'メーカーからのお知らせ', en_us: 'System Messsage' },
  SM_ALERT_CONTENT: { ja_jp: 'メーカーからお知らせが届きました。ご確認ください。\n未読の場合は、次回以降も同じメッセージが表示されます。', en_us: 'System message receieved. This message will be displayed next time if unread.' },
} satisfies TextTable;
