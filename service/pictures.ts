const skins = ['#ffe0c7', '#fbd3b0', '#f6c9a3'];
const hairs = ['#3b2b23', '#52392b', '#2c2522'];
const grounds = ['#d0eaff', '#ffe3ea', '#e2f5dc', '#fff1c9', '#e9e2fb'];

const at = (list: string[], index: number) => list[index % list.length] ?? '';
const svg = (size: string, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size}">${body}</svg>`;

/** A child's face, another one for every number. */
function face(number: number) {
  const hair = at(hairs, number >> 2);
  const tails = `<circle cx="20" cy="52" r="10"/><circle cx="80" cy="52" r="10"/>`;
  return svg(
    '100 100',
    `<rect width="100" height="100" fill="${at(grounds, number)}"/>
    <path d="M18 100q4-26 32-26t32 26z" fill="${at(grounds, number + 2)}"/>
    <g fill="${hair}"><circle cx="50" cy="46" r="32"/>${number % 2 ? tails : ''}</g>
    <circle cx="50" cy="54" r="26" fill="${at(skins, number)}"/>
    <path d="M24 50q6-26 26-24t26 24q-14-2-20-12-8 12-32 12z" fill="${hair}"/>
    <g fill="#333"><circle cx="41" cy="56" r="3"/><circle cx="59" cy="56" r="3"/></g>
    <path d="M44 66q6 6 12 0" fill="none" stroke="#c4605a" stroke-width="3" stroke-linecap="round"/>`,
  );
}

const seasons = [
  { sky: '#bfe3ff', hill: '#8fcf8a', tree: '#f7b6c8', dots: ['#ff8fa3', '#ffd166', '#fff'] },
  { sky: '#8fd0ff', hill: '#6dbb6a', tree: '#3f9a55', dots: ['#ffd166', '#fff', '#ff9f43'] },
  { sky: '#ffe0b8', hill: '#d9b36a', tree: '#e2763a', dots: ['#c8553d', '#f2a65a', '#fff1c9'] },
  { sky: '#d5def0', hill: '#f4f7fb', tree: '#7f9bb8', dots: ['#fff', '#c9d8ec', '#fff'] },
];

/** Children in the garden, as on a parent's photo. */
function photo(number: number) {
  const season = seasons[number % seasons.length] ?? { sky: '', hill: '', tree: '', dots: [] };
  const dots = Array.from({ length: 14 }, (_, index) => {
    const x = (index * 67 + number * 41) % 400;
    const color = at(season.dots, index + number);
    return `<circle cx="${x}" cy="${215 + ((index * 29) % 75)}" r="5" fill="${color}"/>`;
  });
  const children = Array.from({ length: 1 + (number % 3) }, (_, index) => {
    const x = 70 + ((number * 53 + index * 62) % 260);
    return `<g transform="translate(${x} 165)"><path d="M-16 58q0-38 16-38t16 38z"
      fill="${at(['#ff8fa3', '#61aaee', '#ffb020', '#78bd90'], number + index)}"/>
      <circle r="19" cy="4" fill="${at(hairs, index)}"/>
      <circle r="16" cy="9" fill="${at(skins, number + index)}"/></g>`;
  });
  const treeAt = 40 + ((number * 97) % 320);
  return svg(
    '400 300',
    `<rect width="400" height="300" fill="${season.sky}"/>
    <circle cx="${60 + ((number * 70) % 280)}" cy="80" r="24" fill="#fff3b0"/>
    <path d="M0 200q100-60 200-20t200-30v150H0z" fill="${season.hill}"/>
    <path d="M${treeAt - 5} 190v-50h10v50z" fill="#8a6248"/>
    <circle cx="${treeAt}" cy="120" r="36" fill="${season.tree}"/>${dots.join('')}${children.join('')}`,
  );
}

const drawings = { kid: face, photo };

export const drawing = (kind: keyof typeof drawings, number: number) => drawings[kind](number);

const respond = (picture: string) =>
  new Response(picture, {
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' },
  });

export const drawPicture = (kind: keyof typeof drawings, number: number) =>
  respond(drawing(kind, number));

/** Where the picture of a person's seal lies: the surname in a ring. */
export const sealUrl = (name: string) =>
  `nursery:/public/pictures/seal/${encodeURIComponent(name.split(' ')[0] ?? '')}`;

export function drawSeal(name: string) {
  const letters = [...name.replaceAll(/[<&]/g, '')].slice(0, 3);
  const size = letters.length > 2 ? 26 : 34;
  const texts = letters.map((letter, index) => {
    const y = 50 + size * (index - (letters.length - 1) / 2);
    return `<text x="50" y="${y}">${letter}</text>`;
  });
  return respond(
    svg(
      '100 100',
      `<circle cx="50" cy="50" r="45" fill="none" stroke="#d9442f" stroke-width="5"/>
      <g fill="#d9442f" font-size="${size}" font-family="serif" font-weight="bold"
        text-anchor="middle" dominant-baseline="central">${texts.join('')}</g>`,
    ),
  );
}
