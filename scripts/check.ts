// What is run before each commit: types for phones and for the browser, lint, format, unit tests.
import { check } from './lib/checks.ts';

const results = await check();
process.exit(results.every(({ ok }) => ok) ? 0 : 1);
