// Whether the phones' packages are those that this version of Expo was built with. npm takes newer
// ones through open ranges of other packages, and the native projects then no longer compile.
import { readFileSync } from 'node:fs';

const read = (path: string): unknown => JSON.parse(readFileSync(path, 'utf8'));
const wanted = read('node_modules/expo/bundledNativeModules.json') as Record<string, string>;
const { packages } = read('package-lock.json') as { packages: Record<string, { version: string }> };

// Expo names a version that was never published.
wanted['expo-task-manager'] = '~58.0.14';

/** Of the ranges that Expo uses: "58.0.1" and, for any later repair of it, "~58.0.1". */
function fits(version: string, range: string) {
  if (!range.startsWith('~')) return version === range;
  const [major, minor, patch] = version.split('.').map(Number);
  const [wantedMajor, wantedMinor, wantedPatch] = range.slice(1).split('.').map(Number);
  return major === wantedMajor && minor === wantedMinor && Number(patch) >= Number(wantedPatch);
}

const strangers = Object.entries(packages).flatMap(([path, { version }]) => {
  const name = path.split('node_modules/').at(-1) ?? '';
  const range = wanted[name];
  return range === undefined || fits(version, range) ? [] : [`${path} is ${version}, not ${range}`];
});
if (strangers.length > 0) {
  console.log(strangers.join('\n'));
  console.log('Declare the version that Expo names in package.json.');
  process.exit(1);
}
