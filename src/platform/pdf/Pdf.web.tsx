import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { look } from './look';
import { pdfFailures, type PdfEvents, type PdfProps } from './types';

async function download(uri: string, cache: boolean, signal: AbortSignal) {
  try {
    const answer = await fetch(uri, { cache: cache ? 'default' : 'reload', signal });
    if (!answer.ok) throw new Error(`The file was answered with status ${answer.status}.`);
    return new Uint8Array(await answer.arrayBuffer());
  } catch (error) {
    throw new Error(pdfFailures.download, { cause: error });
  }
}

/** An older browser gets the viewer's code and cannot read it; without a connection the file is missing, too. */
async function loadViewer(file: Promise<unknown>) {
  try {
    return await import('./viewer');
  } catch (error) {
    await file;
    throw new Error(pdfFailures.viewer, { cause: error });
  }
}

export function Pdf({ uri, cache, password, loading, style, ...events }: PdfProps) {
  const container = useRef<HTMLDivElement>(null);
  const file = useRef<Uint8Array>(undefined);
  const [isOpen, setIsOpen] = useState(false);

  const open = useEffectEvent(async (handlers: PdfEvents, signal: AbortSignal) => {
    const loading = file.current ? Promise.resolve(file.current) : download(uri, cache, signal);
    const [viewer, bytes] = await Promise.all([loadViewer(loading), loading]);
    // The viewer keeps what it is given; with another password it needs the file again.
    file.current = bytes;
    const pages = await viewer.openDocument(bytes.slice(), password);
    if (signal.aborted || !container.current) return;
    setIsOpen(true);
    viewer.showDocument(pages, container.current, handlers, signal);
  });
  const tellPage = useEffectEvent(events.onPageChange);
  const tellLink = useEffectEvent(events.onPressLink);
  const tellError = useEffectEvent(events.onError);

  useEffect(() => {
    const visit = new AbortController();
    const handlers: PdfEvents = {
      onPageChange: (page, pageCount) => tellPage(page, pageCount),
      onPressLink: (url) => tellLink(url),
    };
    open(handlers, visit.signal).catch((error: unknown) => {
      if (!visit.signal.aborted)
        tellError(error instanceof Error ? error : new Error(String(error)));
    });
    return () => visit.abort();
  }, [password]);

  return (
    <View style={style}>
      <style href="pdf" precedence="default">
        {look}
      </style>
      {/* Focusable, so that the arrow keys scroll. */}
      <div ref={container} className="pdfContainer" tabIndex={0}>
        <div className="pdfViewer" />
      </div>
      {!isOpen && <View style={StyleSheet.absoluteFill}>{loading}</View>}
    </View>
  );
}
