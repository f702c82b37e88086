declare module 'opentype.js/dist/opentype.mjs' {
  interface Command {
    x?: number;
    y?: number;
    x1?: number;
    y1?: number;
  }
  interface Path {
    commands: Command[];
    getBoundingBox(): { x1: number; y1: number; x2: number; y2: number };
    toPathData(decimals: number): string;
  }
  interface Font {
    charToGlyphIndex(letter: string): number;
    getPath(text: string, x: number, y: number, size: number): Path;
  }
  export function parse(file: ArrayBufferLike): Font;
}

declare module 'svg2ttf' {
  interface Options {
    ts?: number;
    copyright?: string;
    description?: string;
    url?: string;
  }
  export default function svg2ttf(svgFont: string, options: Options): { buffer: Uint8Array };
}
