const { displayName: _, ...preset } = require('jest-expo/ios/jest-preset');
const { testStart } = require('./service/clock.ts');

process.env.TZ = 'Asia/Tokyo';

/** Packages that jest-expo leaves untransformed although they ship modern modules. */
const alsoTransform =
  'hono|immer|@reduxjs|react-redux|@shopify|entities|node-diff3|@testing-library/react-native';

const [transformer, options] = preset.transform['\\.[jt]sx?$'];
/** The React Compiler takes part, as in the builds; there too it leaves packages as they are. */
const compiled = { ...options, caller: { ...options.caller, supportsReactCompiler: true } };

module.exports = {
  ...preset,
  roots: ['<rootDir>/src', '<rootDir>/service'],
  // A platform room's index.fake.ts stands in for the phone's own form, which needs native code.
  moduleFileExtensions: ['fake.ts', 'fake.tsx', ...preset.moduleFileExtensions],
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    // The form that phones use; the one for servers brings a web socket of its own.
    '^@firebase/database$': '<rootDir>/node_modules/@firebase/database/dist/index.cjs.js',
    // Its built form is a module that cannot be required.
    '^node-diff3$': '<rootDir>/node_modules/node-diff3/src/diff3.ts',
  },
  // Screens are drawn whole, and the first test of a file may have to translate a feature's code.
  testTimeout: 60_000,
  fakeTimers: { now: testStart },
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  setupFiles: [...(preset.setupFiles ?? []), '<rootDir>/src/testing/setup.ts'],
  setupFilesAfterEnv: [...(preset.setupFilesAfterEnv ?? []), '<rootDir>/src/testing/cleanUp.ts'],
  // The first pattern that fits has its way.
  transform: {
    '^(?!.*node_modules).*\\.tsx?$': [transformer, compiled],
    ...preset.transform,
  },
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(.pnpm|', `(.pnpm|${alsoTransform}|`),
  ),
};
