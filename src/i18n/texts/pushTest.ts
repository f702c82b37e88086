import type { TextTable } from '../types';

export const pushTest = {
  PUSH_TEST: { ja_jp: 'テスト開始', en_us: 'Test Push' },
  PUSH_LOADING: { ja_jp: 'プッシュ通知テスト中…', en_us: 'Loading...' },
  PUSH_SETTING_FAIL: { ja_jp: '通知の設定に失敗しました。', en_us: 'Failed to set up notifications.' },
  PUSH_TEST_CANCEL: { ja_jp: 'テスト中止', en_us: 'Cancel Test' },
  PUSH_TEST_TIP: { ja_jp: '＜テスト開始＞をタップしてください。\r\n※ 通知テストが完了するまでに最長30秒かかります。', en_us: 'Test push notification need 30s, please wait.' },
  PUSH_TEST_OK: { ja_jp: 'プッシュ通知のテストに成功しました。', en_us: 'Push OK' },
  PUSH_TEST_REQUEST_ERROR: { ja_jp: 'エラーが発生しました。しばらくしてからもう一度お試しください。', en_us: 'Server Error, Please try again later.' },
  PUSH_TEST_ERROR_TITLE: { ja_jp: 'プッシュ通知が届きませんでした。', en_us: "I didn't receive a push notification." },
  PUSH_TEST_ERROR_TITLE_NO_PERMISSION: { ja_jp: '通知設定が無効な状態です。', en_us: 'Notification Denied.' },
  PUSH_TEST_ERROR_TITLE_CHECK_PERMISSION_FAILED: { ja_jp: '通知許可の取得に失敗しました。', en_us: 'Failed to check permission.' },
  PUSH_TEST_ERROR_IOS: { ja_jp: 'スマートフォンの通知設定はONになっていますが、通知が届きませんでした。\r\n＜修復＞ボタンをタップしてください。\r\n修復をおこなっても解決しない場合は、OSバージョン、通信状態の影響を受けている可能性があります。以下のヘルプをご覧になり、設定変更等をおこなってください。', en_us: 'Although the notification settings on my smartphone are ON, I did not receive any notifications. It may be affected by the OS version and communication status. Please see the help below and change the settings.' },
  PUSH_TEST_ERROR_ANDROID: { ja_jp: 'スマートフォンの通知設定はONになっているものの、通知が届きませんでした。\r\nOSバージョン、通信状態の影響を受けている可能性があります。\r\n以下のヘルプをご覧になり、設定変更等をおこなってください。', en_us: 'Although the notification settings on my smartphone are ON, I did not receive any notifications. It may be affected by the OS version and communication status. Please see the help below and change the settings.' },
  PUSH_TEST_FIX: { ja_jp: '修復', en_us: 'Try to fix' },
  PUSH_TEST_FIX_RESULT: { ja_jp: '修復が完了しました。', en_us: 'Done. Try again' },
  PUSH_TEST_UNSUPPORTED: { ja_jp: 'ご利用の端末はプッシュ通知に対応していません。', en_us: 'This device does not support push notifications.' },
  NOTIFICATION_PERMISSION_DISABLED_MESSAGE: { ja_jp: 'Quendolarkから通知を受け取るには、スマートフォンの通知設定を確認してください。\r\n確認方法は以下のヘルプを参考にしてください。', en_us: '<div> To receive notifications from Quendolark, check the notification settings on your smartphone. </ div> <div> Refer to the following information for confirmation method. </ div>' },
} satisfies TextTable;
