/** Why the app asks for each permission, as iOS shows it to the user. */
export const purposes = {
  ja: {
    NSCameraUsageDescription:
      '写真・動画の撮影、QRコードの読み取り、顔認証による打刻のためにカメラを使用します。',
    NSPhotoLibraryUsageDescription: '写真や動画を選んで添付・投稿するために使用します。',
    NSMicrophoneUsageDescription: '音声入力と動画の撮影のためにマイクを使用します。',
    NSSpeechRecognitionUsageDescription: '話した内容を文字で入力するために使用します。',
    NSLocationWhenInUseUsageDescription:
      '園バスの位置の共有と、打刻した場所の記録のために位置情報を使用します。',
    NSFaceIDUsageDescription: 'Face IDでログインするために使用します。',
    NSAccuracyLocation: '園バスの位置を正しく共有するために、正確な位置情報を使用します。',
  },
  en: {
    NSCameraUsageDescription:
      'The camera takes photos and videos, reads QR codes and lets you clock in by face.',
    NSPhotoLibraryUsageDescription: 'Lets you choose photos and videos to attach and post.',
    NSMicrophoneUsageDescription: 'The microphone serves voice input and videos.',
    NSSpeechRecognitionUsageDescription: 'Turns what you say into text.',
    NSLocationWhenInUseUsageDescription:
      'Your location is used to share where the school bus is and to record where you clock in.',
    NSFaceIDUsageDescription: 'Lets you sign in with Face ID.',
    NSAccuracyLocation: 'Your precise location is needed to share where the school bus is.',
  },
};
