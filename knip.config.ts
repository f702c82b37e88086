import type { KnipConfig } from 'knip';

/** Finds files and exports that nobody uses. What the kit and the core offer may wait for its next user. */
const config: KnipConfig = {
  entry: [
    'src/components/**/index.ts',
    'src/{core/*,i18n}/index.ts',
    // Taken by their names: forms for one platform, and the pages of the gallery.
    'src/**/*.{web,fake,android}.{ts,tsx}',
    'src/features/demo/pages/**/*.tsx',
    'src/testing/*.{ts,tsx}',
    'service/*.ts',
    'scripts/**/*.ts',
    'plugins/*.ts',
    'e2e/*.ts',
  ],
  project: ['{src,service,scripts,plugins,e2e}/**/*.{ts,tsx}'],
  ignore: ['src/common/**'],
  ignoreExportsUsedInFile: true,
};

export default config;
