import { withOwnOrigin as address } from '@/common/ownOrigin';

/**
 * The settings of the build. The bundler writes their values in place of the members of
 * `process.env`, which it finds only where they are named in full.
 */
export const CurrentConfig = {
  API_SERVER: address(process.env.EXPO_PUBLIC_API_SERVER),
  AUTH_SERVER: address(process.env.EXPO_PUBLIC_AUTH_SERVER),
  PUBLIC_SERVER: address(process.env.EXPO_PUBLIC_PUBLIC_SERVER),
  CHAT_SERVER: address(process.env.EXPO_PUBLIC_CHAT_SERVER),
  CLIENT_ID: process.env.EXPO_PUBLIC_CLIENT_ID ?? '',
  CLIENT_SECRET: process.env.EXPO_PUBLIC_CLIENT_SECRET ?? '',
  SERVER_NAME: process.env.EXPO_PUBLIC_SERVER_NAME ?? '',
  BUILD_NUMBER: process.env.EXPO_PUBLIC_BUILD_NUMBER ?? '',
  GIT_HASH: process.env.EXPO_PUBLIC_GIT_HASH ?? '',
  /** The app's pages in the stores, for the call to update. */
  APP_STORE_URL: process.env.EXPO_PUBLIC_APP_STORE_URL ?? '',
  PLAY_STORE_URL: process.env.EXPO_PUBLIC_PLAY_STORE_URL ?? '',
  /** The site whose page "signup-protocol" holds the terms of use. */
  ACCOUNT_SITE: address(process.env.EXPO_PUBLIC_ACCOUNT_SITE),
  /** The site whose pages under "hc" are the help centre. */
  HELP_SITE: address(process.env.EXPO_PUBLIC_HELP_SITE),
  /** The page of the public site that explains how an Android device learns to recognise speech. */
  SPEECH_INPUT_HELP_URL: address(process.env.EXPO_PUBLIC_SPEECH_INPUT_HELP_URL),
  /** One line that names the owner of the app's rights. */
  RIGHTS_NOTICE: process.env.EXPO_PUBLIC_RIGHTS_NOTICE ?? '',
  /** Where the service's mails come from, and how the phone carriers let them through. */
  MAIL_SENDER_DOMAIN: process.env.EXPO_PUBLIC_MAIL_SENDER_DOMAIN ?? '',
  DOCOMO_MAIL_HELP_URL: address(process.env.EXPO_PUBLIC_DOCOMO_MAIL_HELP_URL),
  AU_MAIL_HELP_URL: address(process.env.EXPO_PUBLIC_AU_MAIL_HELP_URL),
  SOFTBANK_MAIL_HELP_URL: address(process.env.EXPO_PUBLIC_SOFTBANK_MAIL_HELP_URL),
  FIREBASE_API_KEY: process.env.EXPO_PUBLIC_FIREBASE_API_KEY ?? '',
  FIREBASE_AUTH_DOMAIN: process.env.EXPO_PUBLIC_FIREBASE_AUTH_DOMAIN ?? '',
  FIREBASE_DATABASE_URL: address(process.env.EXPO_PUBLIC_FIREBASE_DATABASE_URL),
  FIREBASE_PROJECT_ID: process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID ?? '',
  FIREBASE_STORAGE_BUCKET: process.env.EXPO_PUBLIC_FIREBASE_STORAGE_BUCKET ?? '',
  FIREBASE_MESSAGING_SENDER_ID: process.env.EXPO_PUBLIC_FIREBASE_MESSAGING_SENDER_ID ?? '',
  FIREBASE_APP_ID: process.env.EXPO_PUBLIC_FIREBASE_APP_ID ?? '',
  FIREBASE_MEASUREMENT_ID: process.env.EXPO_PUBLIC_FIREBASE_MEASUREMENT_ID ?? '',
};

/** Builds for the institutions have neither a test log nor the gallery. */
export const isTestBuild = () => !['prod', 'emu'].includes(CurrentConfig.SERVER_NAME);

type Version = 'v3' | 'v4';

function getServiceUrl(name = '', version: Version = 'v3'): string {
  return name ? `${CurrentConfig.API_SERVER}/${name}/${version}` : CurrentConfig.API_SERVER;
}

export const serverConfig = {
  authHost: CurrentConfig.AUTH_SERVER,
  publicUrl: CurrentConfig.PUBLIC_SERVER,
  clientId: CurrentConfig.CLIENT_ID,
  clientSecret: CurrentConfig.CLIENT_SECRET,
  getServiceUrl,
  parseVersion: (serviceKey: string): Version => (serviceKey.endsWith('V2') ? 'v4' : 'v3'),
  parseServiceNameWithoutVersion: (serviceKey: string) => serviceKey.replace('V2', ''),
  getAnonymousApiUrl: (name: string, version: Version) =>
    getServiceUrl(name, version).replace('/api/', '/anonymous-api/'),
};
