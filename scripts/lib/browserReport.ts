import { readFileSync } from 'node:fs';

interface Test {
  status: string;
  results: { error?: { message?: string } }[];
}
interface Suite {
  specs: { title: string; file: string; line: number; tests: Test[] }[];
  suites?: Suite[];
}
interface Report {
  stats: { expected: number; unexpected: number; flaky: number };
  suites: Suite[];
}

const listFlaky = ({ specs, suites = [] }: Suite): string[] => [
  ...specs.flatMap(({ title, file, line, tests }) =>
    tests
      .filter(({ status }) => status === 'flaky')
      .map(({ results }) => `e2e/${file}:${line} › ${title}\n${results[0]?.error?.message ?? ''}`),
  ),
  ...suites.flatMap(listFlaky),
];

/** How the browser tests went; those that needed a second try come with the fault of the first. */
export function readBrowserReport() {
  const { stats, suites } = JSON.parse(readFileSync('test-results/results.json', 'utf8')) as Report;
  const passed = stats.expected + stats.flaky;
  return { passed, failed: stats.unexpected, flaky: suites.flatMap(listFlaky) };
}
