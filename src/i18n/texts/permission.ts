import type { TextTable } from '../types';

export const permission = {
  PERMISSION_BROWSER: {
    ja_jp: 'ブラウザの設定で、このサイトにカメラ・マイク・位置情報の使用を許可してください。',
    en_us: 'Please allow this site to use the camera, microphone and location in the settings of your browser.',
  },
  PERMISSION_SETTING: { ja_jp: '設定', en_us: '' },
  PERMISSION_REQUEST_MICRO_PERMISSION_DECLARATION_ANDROID: { ja_jp: 'Androidの「設定」でQuendolarkのマイクへのアクセス権限を許可してください。', en_us: '' },
  PERMISSION_REQUEST_MICRO_PERMISSION_DECLARATION_IOS: { ja_jp: '「設定」->「プライバシー」->「マイク」から、Quendolarkがあなたのデバイスのマイクにアクセスする許可をしてください。', en_us: '' },
  PERMISSION_REQUEST_SPEECH_PERMISSION_DECLARATION_IOS: { ja_jp: '音声認識へのアクセスが許可されていないと、このアプリ上で音声認識を使用できません。', en_us: '' },
  PERMISSION_REQUEST_CAMER_PERMISSION_DECLARATION_ANDROID: { ja_jp: 'Androidの「設定」でQuendolarkのカメラ・アルバムへのアクセス権限を許可してください。', en_us: '' },
  PERMISSION_REQUEST_CAMER_PERMISSION_DECLARATION_IOS: { ja_jp: '「設定」->「プライバシー」->「カメラ」から、Quendolarkがあなたのデバイスのカメラにアクセスする許可をしてください。', en_us: '' },
  PERMISSION_PUNCH_QR_CODE_CAMERA_ACCESS_DENIED_ANDROID: { ja_jp: 'Androidの「設定」でQuendolarkのカメラ・アルバムへのアクセス権限を許可してください。', en_us: '' },
  PERMISSION_PUNCH_QR_CODE_CAMERA_ACCESS_DENIED_IOS: { ja_jp: '「設定」->「プライバシー」->「写真」から、Quendolarkがあなたのデバイスのカメラにアクセスする許可をしてください。', en_us: '' },
  PERMISSION_PHOTO_ACCESS_DENIED_ANDROID: { ja_jp: 'Androidの「設定」でQuendolarkのカメラ・アルバムへのアクセス権限を許可してください。', en_us: '' },
  PERMISSION_PHOTO_ACCESS_DENIED_IOS: { ja_jp: '「設定」->「プライバシー」->「写真」から、Quendolarkがあなたのデバイスのカメラにアクセスする許可をしてください。', en_us: '' },
  REQUEST_LOCATION_PERMISSION_DECLARATION: { ja_jp: 'アプリの位置情報の利用が許可されていないため位置情報を共有できません。位置情報を共有する場合は［設定］をタップして位置情報の利用を許可してください。', en_us: '' },
  REQUEST_FINE_LOCATION_PERMISSION_DECLARATION: { ja_jp: 'アプリの「正確な位置情報」がOFFになっているため位置情報を共有できません。位置情報を共有する場合は［設定］をタップして「正確な位置情報」をONに設定してください。', en_us: '' },
} satisfies TextTable;
