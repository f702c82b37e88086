import { defineConfig } from 'oxlint';

const device = {
  name: 'react-native',
  importNames: [
    'ActionSheetIOS',
    'Alert',
    'AppState',
    'BackHandler',
    'InteractionManager',
    'Keyboard',
    'Linking',
    'PermissionsAndroid',
    'RefreshControl',
    'Share',
    'Vibration',
  ],
  message: 'Reach the device through src/platform.',
};
const bareViews = {
  name: 'react-native',
  importNames: ['Button', 'FlatList', 'Modal', 'SafeAreaView', 'SectionList', 'Text'],
  message: 'Use the component of src/components.',
};

const lazy = {
  name: 'react',
  importNames: ['lazy'],
  message: 'It never asks again for code that has not arrived: use lazyScreen or lazyPart.',
};

/** From the top down. A floor imports from those below it, never from those above. */
const floors = [['app'], ['features'], ['components'], ['core', 'i18n'], ['platform', 'common']];

const above = (floor: string) => {
  const height = floors.findIndex((rooms) => rooms.includes(floor));
  return {
    group: floors
      .slice(0, height)
      .flatMap((rooms) => rooms.flatMap((room) => [`@/${room}`, `@/${room}/**`])),
    message: `Imports go one way: ${floors.map((rooms) => rooms.join(' and ')).join(', ')}.`,
  };
};
const otherFeatures = {
  group: ['@/features/*/**'],
  message: 'Reach another feature through its index.ts; inside a feature import relatively.',
};
const serverState = {
  name: '@/core/query',
  importNames: ['useInfiniteQuery', 'useMutation', 'useQuery', 'useQueryWithCache'],
  message: "A feature's queries and mutations stand in its queries.ts and mutations.ts.",
};
const anythingOfTheApp = {
  group: ['@/**', '!@/common', '!@/common/**', 'react', 'react-native', 'expo*'],
  message: 'src/common knows nothing of the app.',
};

/** A file of that name, or a folder where it has grown long. */
const inEveryFeature = (name: string) => [
  `src/features/**/${name}.ts`,
  `src/features/**/${name}/**`,
];

interface Restrictions {
  patterns?: object[];
  paths?: object[];
}

const restrict = (files: string[], { patterns, paths = [] }: Restrictions) => {
  const restrictions = { patterns, paths: [lazy, ...paths] };
  return {
    files,
    rules: { 'eslint/no-restricted-imports': ['error', restrictions] as ['error', object] },
  };
};

export default defineConfig({
  plugins: ['typescript', 'react', 'import', 'jest', 'unicorn', 'oxc', 'promise'],
  categories: { correctness: 'error' },
  ignorePatterns: ['dist', 'android', 'ios'],
  rules: {
    'typescript/no-floating-promises': 'error',
    'typescript/no-explicit-any': 'error',
    'typescript/consistent-type-imports': 'error',
    'typescript/no-misused-spread': 'off',
    'typescript/unbound-method': 'off',
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'error',
    'react/react-in-jsx-scope': 'off',
    'import/no-cycle': 'error',
    'eslint/no-console': 'error',
  },
  // A later rule replaces an earlier one of the same name.
  overrides: [
    restrict(['src/common/**'], { patterns: [anythingOfTheApp] }),
    restrict(['src/platform/**'], { patterns: [above('platform')] }),
    restrict(['src/core/**', 'src/i18n/**'], { patterns: [above('core')], paths: [device] }),
    restrict(['src/components/**'], { patterns: [above('components')], paths: [device] }),
    restrict(['src/features/**'], {
      patterns: [above('features'), otherFeatures],
      paths: [device, bareViews, serverState],
    }),
    restrict(['queries', 'mutations'].flatMap(inEveryFeature), {
      patterns: [above('features'), otherFeatures],
      paths: [device, bareViews],
    }),
    restrict(['src/app/**'], { paths: [device, bareViews] }),
    {
      files: ['service/**', 'scripts/**', 'e2e/**', '*.config.*'],
      rules: { 'eslint/no-console': 'off', 'react/rules-of-hooks': 'off' },
    },
    {
      files: ['**/*.test.ts', '**/*.test.tsx', '**/*.fake.ts', '**/*.fake.tsx'],
      rules: { 'eslint/no-restricted-imports': 'off' },
    },
  ],
});
