import { toQR } from 'toqr';

/** Readers want so many empty modules around the code. */
const MARGIN = 4;

/** A QR code as an SVG document. */
export function drawQrCode(content: string): string {
  const modules = toQR(content);
  const side = Math.sqrt(modules.length);
  const size = side + 2 * MARGIN;
  const squares = Array.from(modules, (isDark, index) => {
    const x = (index % side) + MARGIN;
    const y = Math.floor(index / side) + MARGIN;
    return isDark ? `M${x} ${y}h1v1h-1z` : '';
  });
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}" shape-rendering="crispEdges">` +
    `<path fill="#fff" d="M0 0h${size}v${size}H0z"/><path d="${squares.join('')}"/></svg>`
  );
}
