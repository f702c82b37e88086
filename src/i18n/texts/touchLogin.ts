import type { TextTable } from '../types';

export const touchLogin = {
  TOUCH_LOGIN_FINGERPRINT: { ja_jp: '生体認証でログイン', en_us: 'Fingerprint Authentication' },
  TOUCH_LOGIN_FACE: { ja_jp: '生体認証でログイン', en_us: 'Face Authentication' },
  TOUCH_LOGIN_OPTION_OPEN_CHECK_PSW_MODAL_TITLE: { ja_jp: '登録パスワード', en_us: 'Password' },
  TOUCH_LOGIN_OPTION_OPEN_CHECK_PSW_ERROR: { ja_jp: 'パスワードを正しく入力してください。', en_us: 'Please enter the password correctly.' },
  TOUCH_LOGIN_OPTION_OPEN_GRANT_TITLE: { ja_jp: '登録パスワードの確認', en_us: 'Confirm Password' },
  TOUCH_LOGIN_OPTION_OPEN_GRANT_SUCCESS: { ja_jp: '認証が完了しました。次回から生体認証でログインできます。', en_us: 'Authentication is complete. You can log in with fingerprint authentication next time.' },
  TOUCH_LOGIN_PHONE_BIOMETRICS_CALL_ERROR: { ja_jp: '生体認証に失敗しました。しばらくしてからもう一度お試しください。', en_us: 'Fingerprint authentication has been stopped. Please try again later.' },
  TOUCH_LOGIN_OPTION_CLOSE: { ja_jp: '生体認証でのログインを解除します。よろしいですか。', en_us: 'Cancels the login with fingerprint authentication?' },
  TOUCH_LOGIN_TOUCH_ID_NO_ACCSEE: { ja_jp: '「設定」->「プライバシー」->「生体認証」から、Quendolarkがあなたのデバイスの生体認証にアクセスする許可をしてください。' },
  TOUCH_LOGIN_OPTION_OPEN_GRANT_MSG_TOUCH: { ja_jp: '次回から生体認証でログインできます。ご利用の場合は認証してください。', en_us: 'From the next time, fingerprint authentication login is possible. Do you want to use fingerprint authentication login?' },
  TOUCH_LOGIN_OPTION_OPEN_GRANT_MSG_FACE: { ja_jp: '次回から生体認証でログインできます。ご利用の場合は認証してください。', en_us: 'From the next time, face authentication login is possible. Do you want to use face authentication login?' },
  TOUCH_LOGIN_LOGIN_WITH_FINGERPRINT_FAILURE: { ja_jp: '生体認証に失敗しました。もう一度お試しください。\r\nまたは、メールアドレスとパスワードを入力してログインしてください。', en_us: 'Login failed with fingerprint authentication. You can log in with your user name and password.' },
  TOUCH_LOGIN_LOGIN_WITH_FACE_FAILURE: { ja_jp: '生体認証に失敗しました。もう一度お試しください。\r\nまたは、メールアドレスとパスワードを入力してログインしてください。', en_us: 'Login failed with face authentication. You can log in with your user name and password.' },
  TOUCH_LOGIN_FINGERPRINT_NOT_RECOGNIZED: { ja_jp: '指紋を認識できません。再試行してください', en_us: 'Fingerprint not recognized. Try again.' },
  TOUCH_LOGIN_PHONE_BIOMETRICS_LOGIN_IN_INVALID_ERROR: { ja_jp: '生体認証でのログインを解除しました。メールアドレスとパスワードでログインし、アカウントの状態をご確認ください。', en_us: 'Login with biometric authentication has been turned off. Please log in with your email address and password to check your account.' },
} satisfies TextTable;
