import type { RawPixelData } from 'react-native-nitro-image';

/** How much neighbouring points differ from each other: about 0 in a smooth picture, over 10 in a sharp one. */
export function getSharpness({ buffer, width, height, pixelFormat }: RawPixelData): number {
  'worklet';
  const bytes = new Uint8Array(buffer);
  const step = pixelFormat.length;
  // Green comes closest to the brightness that an eye sees.
  const green = pixelFormat.indexOf('G');
  const row = width * step;
  let sum = 0;
  let squares = 0;
  for (let y = 1; y < height - 1; y += 1) {
    for (let x = 1; x < width - 1; x += 1) {
      const at = y * row + x * step + green;
      const around =
        (bytes[at - step] ?? 0) +
        (bytes[at + step] ?? 0) +
        (bytes[at - row] ?? 0) +
        (bytes[at + row] ?? 0);
      const edge = around - 4 * (bytes[at] ?? 0);
      sum += edge;
      squares += edge * edge;
    }
  }
  const count = (width - 2) * (height - 2);
  return Math.sqrt(squares / count - (sum / count) ** 2);
}
