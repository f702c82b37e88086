// The viewer expects the library to stand in the page already.
import 'pdfjs-dist/legacy/build/pdf.mjs';
import {
  getDocument,
  PasswordException,
  PDFWorker,
  type PDFDocumentProxy,
  TouchManager,
} from 'pdfjs-dist/legacy/build/pdf.mjs';
import { EventBus, PDFLinkService, PDFViewer } from 'pdfjs-dist/legacy/web/pdf_viewer.mjs';
import { OwnFiles } from './ownFiles';
import { pdfFailures, type PdfEvents } from './types';

const ZOOM_STEP = 2;

let worker: PDFWorker | undefined;
function getWorker() {
  worker ??= PDFWorker.create({
    port: new Worker(new URL('pdfjs-dist/legacy/build/pdf.worker.min.mjs', window.location.href)),
  });
  return worker;
}

export async function openDocument(data: Uint8Array, password?: string): Promise<PDFDocumentProxy> {
  try {
    return await getDocument({
      data,
      password,
      worker: getWorker(),
      BinaryDataFactory: OwnFiles,
      useWorkerFetch: false,
    }).promise;
  } catch (error) {
    const isLocked = error instanceof PasswordException;
    throw new Error(isLocked ? pdfFailures.password : pdfFailures.load, { cause: error });
  }
}

/** Shows a document in an element that scrolls, until the signal is raised. */
export function showDocument(
  pages: PDFDocumentProxy,
  container: HTMLDivElement,
  { onPageChange, onPressLink }: PdfEvents,
  signal: AbortSignal,
) {
  const eventBus = new EventBus();
  const linkService = new PDFLinkService({ eventBus });
  const viewer = new PDFViewer({ container, eventBus, linkService, removePageBorders: true });
  linkService.setViewer(viewer);
  linkService.setDocument(pages);
  const tellPage = () => onPageChange(viewer.currentPageNumber, viewer.pagesCount);
  const fit = () => {
    viewer.currentScaleValue = 'auto';
  };
  eventBus.on('pagesinit', () => {
    fit();
    tellPage();
  });
  eventBus.on('pagechanging', tellPage);
  viewer.setDocument(pages);

  const zoom = (scaleFactor: number, origin: number[]) =>
    viewer.updateScale({ scaleFactor, origin, drawingDelay: 200 });
  new TouchManager({
    container,
    signal,
    onPinching: (origin: number[], before: number, now: number) => zoom(now / before, origin),
  });

  const listen = <Name extends keyof HTMLElementEventMap>(
    name: Name,
    listener: (event: HTMLElementEventMap[Name]) => void,
    capture = false,
  ) => container.addEventListener(name, listener, { signal, capture, passive: false });
  listen('dblclick', ({ clientX, clientY }) => {
    if (viewer.currentScaleValue === 'auto') zoom(ZOOM_STEP, [clientX, clientY]);
    else fit();
  });
  listen('wheel', (event) => {
    if (!event.ctrlKey) return;
    event.preventDefault();
    zoom(Math.exp(-event.deltaY / 100), [event.clientX, event.clientY]);
  });
  listen(
    'click',
    (event) => {
      const link = event.target instanceof Element ? event.target.closest('a') : null;
      // Links inside the document begin with "#".
      if (!link || link.getAttribute('href')?.startsWith('#')) return;
      event.preventDefault();
      event.stopPropagation();
      onPressLink(link.href);
    },
    true,
  );
  const resizes = new ResizeObserver(() => {
    if (viewer.currentScaleValue === 'auto') fit();
  });
  resizes.observe(container);
  signal.addEventListener('abort', () => {
    resizes.disconnect();
    viewer.setDocument(null);
    void pages.loadingTask.destroy();
  });
}
