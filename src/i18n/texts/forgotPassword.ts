import type { TextTable } from '../types';

export const forgotPassword = {
  FORGOT_PSW_ACCOUNT_NOT_EXIST: { ja_jp: '該当アカウントが見つかりませんでした。', en_us: 'The school account is not found.' },
  FORGOT_PSW_SOCIAL_SIGN_UP: { ja_jp: '登録している$メール宛にパスワード再設定手続きを行ってください。', en_us: 'The account is registry via $, please change your password on $.' },
  FORGOT_PSW_EMAIL_SENDED: { ja_jp: '入力したメール アドレスにパスワードをリセットする案内を送信しましたのでご確認ください。', en_us: 'We have sent e-mail to reset your password, please confirm it.' },
  FORGOT_PASSWORD: { ja_jp: 'パスワードを忘れた場合', en_us: 'Forgot Password' },
} satisfies TextTable;
