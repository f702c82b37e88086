import type { TextTable } from '../types';

export const voice = {
  SPEECH_RECOGNITION_START: { ja_jp: '音声入力', en_us: 'Voice input' },
  SPEECH_RECOGNITION_STOP: { ja_jp: '音声入力を終了', en_us: 'Stop voice input' },
  SPEECH_RECOGNITION_UNAVALIABLE: { ja_jp: '現在のデバイスはサービスをサポートしていません。', en_us: '' },
  SPEECH_RECOGNITION_ERROR: { ja_jp: '音声認識に誤りがありました。しばらくしてからもう一度お試しください。', en_us: '' },
  SPEECH_RECOGNITION_SERVICE_FIRST: { ja_jp: 'ご利用の端末は音声入力をサポートしていません。解決方法は以下のリンクをご覧ください。', en_us: '' },
  SPEECH_RECOGNITION_SERVICE_SECOND: { ja_jp: '音声入力の解決方法', en_us: '' },
  SPEECH_RECOGNITION_SERVICE_RETURN_BTN: { ja_jp: '戻る', en_us: 'Back' },
} satisfies TextTable;
