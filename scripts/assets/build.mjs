import { buildFont } from './font.mjs';

const steps = { font: buildFont };
const chosen = process.argv.slice(2);

for (const [name, build] of Object.entries(steps)) {
  if (chosen.length > 0 && !chosen.includes(name)) continue;
  await build();
  console.log(`${name}: done`);
}
