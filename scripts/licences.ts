// Lists the open-source packages of the app's bundles with their terms, for the page that shows them.
// With "--check" it looks into the bundles in `dist` and only tells whether the list is still right.
import { execSync } from 'node:child_process';
import { existsSync, globSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { localSettings, offline } from './lib/settings.ts';
import { run } from './lib/steps.ts';

const target = 'src/features/user/licences/licences.json';
const isCheck = process.argv.includes('--check');
const maps = isCheck ? 'dist' : 'dist/source-maps';

/** Shapes of these are in the icon font, which no source map names. */
const drawnFrom = ['@mdi/svg', '@fontsource/noto-sans-jp'];

interface Manifest {
  name: string;
  version: string;
  license?: string;
  description?: string;
  homepage?: string;
  author?: string | object;
  repository?: string | { url: string };
}

/** A bundle's map holds one for each of its files. */
interface SourceMap {
  sources?: string[];
  sections?: { map: SourceMap }[];
}

const sourcesOf = ({ sources = [], sections = [] }: SourceMap): string[] => [
  ...sources,
  ...sections.flatMap(({ map }) => sourcesOf(map)),
];

/** The directory of the package that a source file belongs to. */
const packageOf = (source: string) => /^.*node_modules\/(?:@[^/]+\/)?[^/]+/.exec(source)?.[0];

async function bundle() {
  const { ok } = await run({
    name: 'bundles',
    command: `expo export --platform all --source-maps external --output-dir ${maps}`,
    env: { ...offline, ...localSettings, CI: '1' },
  });
  if (!ok) process.exit(1);
}

/** The packages that are linked into the phones' apps; some bring no script, so that no source map names them. */
function findLinked(): string[] {
  const ask = (command: string) =>
    JSON.parse(execSync(`expo-modules-autolinking ${command}`, { encoding: 'utf8' })) as object;
  const answers = ['ios', 'android'].flatMap((platform) => [
    ask(`search --json --platform ${platform}`),
    (ask(`react-native-config --json --platform ${platform}`) as { dependencies: object })
      .dependencies,
  ]);
  return answers
    .flatMap((answer) => Object.values(answer) as { path?: string; root?: string }[])
    .map(({ path, root }) => path ?? root ?? '');
}

function findPackages(): Set<string> {
  const packages = new Set(drawnFrom.map((name) => `node_modules/${name}`));
  const add = (source: string) => {
    const path = packageOf(source);
    if (path) packages.add(path.slice(path.indexOf('node_modules/')));
  };
  findLinked().forEach(add);
  for (const file of globSync(`${maps}/**/*.map`)) {
    sourcesOf(JSON.parse(readFileSync(file, 'utf8')) as SourceMap).forEach(add);
  }
  return packages;
}

function describe(path: string) {
  const manifest = JSON.parse(readFileSync(join(path, 'package.json'), 'utf8')) as Manifest;
  const { name, version, license, description, homepage, author, repository } = manifest;
  const terms = readdirSync(path).find((file) => /^(licen[cs]e|copying)(\.|-|$)/i.test(file));
  return {
    libraryName: name,
    version,
    _license: license ?? '',
    _description: description ?? '',
    homepage,
    author,
    repository: typeof repository === 'string' ? { url: repository } : (repository ?? { url: '' }),
    _licenseContent: terms && readFileSync(join(path, terms), 'utf8').replaceAll('\r\n', '\n'),
  };
}

if (!isCheck) await bundle();
const byName = new Map<string, ReturnType<typeof describe>>();
// Of two versions the app's own comes last and stays, before those inside of other packages.
const paths = [...findPackages()].toSorted((a, b) => b.length - a.length);
for (const path of paths) {
  if (!existsSync(join(path, 'package.json'))) continue;
  const entry = describe(path);
  byName.set(entry.libraryName, entry);
}
const list = [...byName.keys()].toSorted().map((name) => byName.get(name));
const text = `${JSON.stringify(list, null, 2)}\n`;

if (isCheck) {
  const known = JSON.parse(readFileSync(target, 'utf8')) as typeof list;
  const versions = (entries: typeof list) =>
    new Set(entries.map((entry) => `${entry?.libraryName} ${entry?.version}`));
  const [listed, used] = [versions(known), versions(list)];
  const changes = [
    ...[...used.difference(listed)].map((name) => `missing: ${name}`),
    ...[...listed.difference(used)].map((name) => `no longer part of the app: ${name}`),
  ];
  if (changes.length > 0) {
    console.log(`${changes.join('\n')}\nRun npm run licences.`);
    process.exit(1);
  }
} else {
  writeFileSync(target, text);
  rmSync(maps, { recursive: true });
  console.log(`${list.length} packages`);
  for (const { libraryName, _license, _licenseContent } of byName.values()) {
    if (!_licenseContent) console.log(`${libraryName} brings no text of its terms (${_license}).`);
  }
}
