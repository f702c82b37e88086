import type { TextTable } from '../types';

export const signUp = {
  SIGN_UP_TITLE: { ja_jp: '初期登録', en_us: 'Sign up' },
  SIGN_UP_ACTION: { ja_jp: '登録', en_us: 'Sign up now' },
  SIGN_UP_HAVE_READ: { ja_jp: '規約に同意', en_us: 'I accept the license agreement' },
  SIGN_UP_EMAIL_EMPTY: { ja_jp: 'メールアドレスを入力してください。' },
  SIGN_UP_REGISTER_PROTOCOL: { ja_jp: '利用規約' },
  SIGN_UP_ACTIVE_TITLE: { ja_jp: '仮登録完了', en_us: 'Activation' },
  SIGN_UP_BEFORE_ACTIVE_TITLE: { ja_jp: '登録手続き', en_us: 'Registration' },
  SIGN_UP_BEFORE_ACTIVE_BUTTON: { ja_jp: '登録手続きメールを送信します', en_us: 'Activation' },
  SIGN_UP_BEFORE_ACTIVE_CONTENT: { ja_jp: 'は登録手続きがまだ終わっていません。「登録手続きメールを送信します」ボタンをタップし、登録手続きを完了させてください。', en_us: 'The registration process is not finished yet, please click [Activation] to continue' },
  SIGN_UP_RESEND_ACTIVE_EMAIL: { ja_jp: 'メールを再送信', en_us: 'Send the activation mail again' },
  SIGN_UP_ACCOUNT_NOT_ACTIVED: { ja_jp: 'に”<クエンドラーク>仮登録完了のお知らせ”メールを送信しました。ログインをする前に、本登録が必要です。受信したメール文章内の指定ＵＲＬに２４時間以内にアクセスして、登録を完了させてください。', en_us: 'This account is not activated yet. Please activate your account according to the mail sent to your mailbox.' },
} satisfies TextTable;
