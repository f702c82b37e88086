// What is run before each commit: types for phones and for the browser, lint, format, and the unit tests
// that the changes since the last one can have broken.
import { check } from './lib/checks.ts';

const results = await check('jest --onlyChanged --passWithNoTests');
process.exit(results.every(({ ok }) => ok) ? 0 : 1);
