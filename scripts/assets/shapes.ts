import { readFileSync } from 'node:fs';
import svgpath from 'svgpath';

/** A path with its colours, or a centred line of text, whose `y` is its baseline. */
export type Shape =
  | { path: string; fill?: string; stroke?: string; width?: number }
  | { text: string; x: number; y: number; size: number; fill: string };

export interface Drawing {
  size: [width: number, height: number];
  viewBox: string;
  shapes: Shape[];
}

type Attributes = Record<string, string>;

const ellipse = (x: number, y: number, rx: number, ry: number) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 1 ${rx * 2} 0a${rx} ${ry} 0 1 1 ${-rx * 2} 0z`;

function roundedBox(x: number, y: number, width: number, height: number, radius: number) {
  const corner = (dx: number, dy: number) => `a${radius} ${radius} 0 0 1 ${dx} ${dy}`;
  const [across, down] = [width - 2 * radius, height - 2 * radius];
  return (
    `M${x + radius} ${y}h${across}${corner(radius, radius)}v${down}${corner(-radius, radius)}` +
    `h${-across}${corner(-radius, -radius)}v${-down}${corner(radius, -radius)}z`
  );
}

const numberOf = (attributes: Attributes) => (name: string) => Number(attributes[name] ?? 0);

function pathOf(tag: string, attributes: Attributes) {
  const number = numberOf(attributes);
  switch (tag) {
    case 'path':
      return attributes['d'] ?? '';
    case 'circle':
      return ellipse(number('cx'), number('cy'), number('r'), number('r'));
    case 'ellipse':
      return ellipse(number('cx'), number('cy'), number('rx'), number('ry'));
    case 'rect':
      return roundedBox(number('x'), number('y'), number('width'), number('height'), number('rx'));
    default:
      throw new Error(`<${tag}> is not supported`);
  }
}

const attributesOf = (text: string): Attributes =>
  Object.fromEntries(
    [...text.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]),
  );

/** Reads a flat SVG file: shapes with their own colours and transforms, no groups, no styles. */
export function readDrawing(file: string): Drawing {
  const svg = readFileSync(file, 'utf8').replace(/<!--.*?-->/gs, '');
  const { viewBox = '', ...root } = attributesOf(/<svg([^>]+)>/.exec(svg)?.[1] ?? '');
  const [, , boxWidth, boxHeight] = viewBox.split(' ');
  const size: Drawing['size'] = [
    Number(root['width'] ?? boxWidth),
    Number(root['height'] ?? boxHeight),
  ];
  if (!size.every(Boolean)) throw new Error(`${file} has no size`);

  const shapes = [...svg.matchAll(/<(?!svg|title)(\w+)([^>]*?)(?:\/>|>([^<]*)<\/\1>)/g)].map(
    ([, tag = '', text = '', content = '']): Shape => {
      const attributes = attributesOf(text);
      const { fill, stroke, transform = '' } = attributes;
      if (!fill) throw new Error(`${file}: <${tag}> has no colour`);
      if (tag === 'text') {
        const number = numberOf(attributes);
        return { text: content, x: number('x'), y: number('y'), size: number('font-size'), fill };
      }
      const path = svgpath(pathOf(tag, attributes)).transform(transform).round(2).toString();
      return {
        path,
        ...(fill !== 'none' && { fill }),
        ...(stroke && { stroke, width: Number(attributes['stroke-width'] ?? 1) }),
      };
    },
  );
  return { size, viewBox, shapes };
}
