// Runs scripts/<name>.ts with the project's own Node, after installing what package-lock.json asks
// for. Plain JavaScript, because it must run on any Node from 20.11 on with nothing installed.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const root = join(import.meta.dirname, '..');
const bin = join(root, 'node_modules', '.bin');
const stamp = join(root, 'node_modules', '.installed');
const windows = process.platform === 'win32';
const wanted = createHash('sha256')
  .update(readFileSync(join(root, 'package-lock.json')))
  .digest('hex');

function run(command, args, options) {
  const { status, error } = spawnSync(command, args, { cwd: root, stdio: 'inherit', ...options });
  if (error) throw error;
  return status ?? 1;
}

if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== wanted) {
  console.log('Installing packages (a minute or two, only the first time) …');
  const args = ['ci', '--no-audit', '--no-fund', '--loglevel=error'];
  if (run('npm', args, { shell: windows }) !== 0) process.exit(1);
  writeFileSync(stamp, wanted);
}

const [name, ...rest] = process.argv.slice(2);
const env = { ...process.env, PATH: bin + delimiter + process.env.PATH, TZ: 'Asia/Tokyo' };
process.exit(run('node', [join('scripts', `${name}.ts`), ...rest], { env, shell: windows }));
