// Makes the app's font, drawings, pictures and sounds from their sources. Names of steps make only those.
import { buildDrawings } from './drawings.ts';
import { buildFont } from './font.ts';
import { buildPictures } from './pictures.ts';
import { buildSounds } from './sounds.ts';

const steps = {
  font: buildFont,
  drawings: buildDrawings,
  pictures: buildPictures,
  sounds: buildSounds,
};
const chosen = process.argv.slice(2);

for (const [name, build] of Object.entries(steps)) {
  if (chosen.length > 0 && !chosen.includes(name)) continue;
  await build();
  console.log(`${name}: done`);
}
