import type { ExpoConfig } from 'expo/config';

const name = 'Quendolark-T';

const config: ExpoConfig = {
  name,
  slug: 'quendolark-t',
  version: '1.0.0',
  scheme: 'rezuvevozer',
  orientation: 'default',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: 'jp.quendolark.teacher', supportsTablet: true },
  android: { package: 'jp.quendolark.teacher' },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
};

export default config;
