import { spawn } from 'node:child_process';

export interface Result {
  name: string;
  ok: boolean;
  seconds: number;
  output: string;
}

export interface Step {
  name: string;
  command: string;
  env?: Record<string, string>;
}

/** Runs one command quietly and prints its output only when it fails. */
export function run({ name, command, env }: Step): Promise<Result> {
  const start = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, { shell: true, env: { ...process.env, ...env } });
    let output = '';
    child.stdout.on('data', (data) => (output += data));
    child.stderr.on('data', (data) => (output += data));
    child.on('close', (code) => {
      const seconds = (Date.now() - start) / 1000;
      const ok = code === 0;
      console.log(`${ok ? '✓' : '✗'} ${name} (${seconds.toFixed(1)} s)`);
      if (!ok) console.log(output.trimEnd());
      resolve({ name, ok, seconds, output });
    });
  });
}

export async function inOrder(steps: Step[]): Promise<Result[]> {
  const results: Result[] = [];
  for (const step of steps) results.push(await run(step));
  return results;
}
