/** Where the viewer's elements stand: each page a picture with its text and its links above. */
export const look = `
.pdfContainer { position: absolute; inset: 0; overflow: auto; touch-action: pan-x pan-y;
  overscroll-behavior: var(--beyond-pages, contain) contain; outline: none; }
.pdfViewer { --scale-factor: 1; padding: 10px 0; }
.pdfViewer .page { --user-unit: 1; --total-scale-factor: calc(var(--scale-factor) * var(--user-unit));
  --scale-round-x: 1px; --scale-round-y: 1px; position: relative; direction: ltr;
  margin: 0 auto 10px; background: white; box-shadow: 0 1px 4px rgb(0 0 0 / .2); }
.pdfViewer .canvasWrapper { width: 100%; height: 100%; overflow: hidden; }
.pdfViewer canvas { position: absolute; inset: 0; display: block; width: 100%; height: 100%; }
.pdfViewer .textLayer { position: absolute; inset: 0; overflow: clip; line-height: 1;
  text-align: initial; text-size-adjust: none; transform-origin: 0 0; --min-font-size: 1;
  --text-scale-factor: calc(var(--total-scale-factor) * var(--min-font-size)); }
.pdfViewer .textLayer :is(span, br) { position: absolute; color: transparent; white-space: pre;
  cursor: text; transform-origin: 0 0; }
.pdfViewer .textLayer > :not(.markedContent), .pdfViewer .markedContent span:not(.markedContent) {
  --font-height: 0; --scale-x: 1; --rotate: 0deg;
  font-size: calc(var(--text-scale-factor) * var(--font-height));
  transform: rotate(var(--rotate)) scaleX(var(--scale-x)) scale(calc(1 / var(--min-font-size))); }
.pdfViewer .markedContent { display: contents; }
.pdfViewer .endOfContent { position: absolute; inset: 100% 0 0; user-select: none; }
.pdfViewer .annotationLayer { position: absolute; top: 0; left: 0; transform-origin: 0 0;
  pointer-events: none; }
.pdfViewer .annotationLayer section { position: absolute; box-sizing: border-box;
  pointer-events: auto; transform-origin: 0 0; }
.pdfViewer .annotationLayer a { position: absolute; inset: 0; }
.pdfViewer [data-main-rotation='90'] { transform: rotate(90deg) translateY(-100%); }
.pdfViewer [data-main-rotation='180'] { transform: rotate(180deg) translate(-100%, -100%); }
.pdfViewer [data-main-rotation='270'] { transform: rotate(270deg) translateX(-100%); }
.pdfViewer [hidden] { display: none; }
`;
