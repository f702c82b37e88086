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

/** A field under the sky, as a parent's photo. */
function photo(number: number) {
  const flowers = Array.from({ length: 12 }, (_, index) => {
    const x = (index * 67 + number * 41) % 400;
    const color = at(['#ff8fa3', '#ffd166', '#fff'], index + number);
    return `<circle cx="${x}" cy="${235 + ((index * 29) % 55)}" r="7" fill="${color}"/>`;
  });
  return svg(
    '400 300',
    `<rect width="400" height="300" fill="#bfe3ff"/>
    <circle cx="${60 + ((number * 70) % 280)}" cy="60" r="28" fill="#fff3b0"/>
    <path d="M0 220q100-70 200-20t200-30v130H0z" fill="#8fcf8a"/>${flowers.join('')}`,
  );
}

const drawings = { kid: face, photo };

export const drawing = (kind: keyof typeof drawings, number: number) => drawings[kind](number);

export function drawPicture(kind: keyof typeof drawings, number: number) {
  const headers = { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' };
  return new Response(drawing(kind, number), { headers });
}
