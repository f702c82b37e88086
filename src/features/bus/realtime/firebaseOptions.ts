import type { FirebaseOptions } from 'firebase/app';
import { CurrentConfig } from '@/core/config';

export const firebaseOptions: FirebaseOptions = {
  apiKey: CurrentConfig.FIREBASE_API_KEY,
  authDomain: CurrentConfig.FIREBASE_AUTH_DOMAIN,
  databaseURL: CurrentConfig.FIREBASE_DATABASE_URL,
  projectId: CurrentConfig.FIREBASE_PROJECT_ID,
  storageBucket: CurrentConfig.FIREBASE_STORAGE_BUCKET,
  messagingSenderId: CurrentConfig.FIREBASE_MESSAGING_SENDER_ID,
  appId: CurrentConfig.FIREBASE_APP_ID,
  measurementId: CurrentConfig.FIREBASE_MEASUREMENT_ID,
};
