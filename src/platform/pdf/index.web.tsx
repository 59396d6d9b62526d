/*
 * Draws a PDF in the browser, with a canvas for each page in one scrolling column. `openDocument`
 * loads the reader and the stored file side by side and then fetches the page objects, which
 * `PdfView` keeps in its state and `Page` draws once mounted. A failure while opening reaches
 * `onError`, one while drawing is only logged. The effect that opened a document also closes it,
 * when the path changes or the view is removed.
 */
import type { PDFPageProxy } from 'pdfjs-dist';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CSSProperties } from 'react';
import { ScrollView } from 'react-native';

import { readDocument } from '../documents/browserFiles';
import type { PdfViewProps } from './contract';

/** Loaded with the first document, since the reader is larger than the app. */
async function loadReader() {
  const [reader, worker] = await Promise.all([
    import('pdfjs-dist/build/pdf.min.mjs'),
    import('pdfjs-dist/build/pdf.worker.min.mjs'),
  ]);
  // With this set, the reader runs in the page instead of loading a separate worker file.
  Object.assign(globalThis, { pdfjsWorker: worker });
  return reader;
}

async function openDocument(path: string) {
  const [reader, data] = await Promise.all([loadReader(), readDocument(path)]);
  if (!data) throw new Error(`There is no document "${path}"`);
  const document = await reader.getDocument({ data }).promise;
  // The reader counts pages from 1, so index 0 asks for page 1. If one page fails, the whole
  // document is rejected.
  const pages = await Promise.all(
    Array.from({ length: document.numPages }, (_, index) => document.getPage(index + 1)),
  );
  return { pages, close: () => void document.destroy() };
}

export function PdfView({ path, onError, ...view }: PdfViewProps) {
  const [pages, setPages] = useState<PDFPageProxy[]>([]);
  const reportError = useEffectEvent((error: unknown) => {
    console.log('A document could not be shown', error);
    onError();
  });

  useEffect(() => {
    let isGone = false;
    const opening = openDocument(path);
    opening.then(
      document => !isGone && setPages(document.pages),
      (error: unknown) => !isGone && reportError(error),
    );
    return () => {
      isGone = true;
      // An opening under way isn't interrupted, so closing waits for its result. The empty handler
      // keeps a failed one from being reported as an unhandled rejection.
      opening.then(
        document => document.close(),
        () => {},
      );
    };
  }, [path]);

  return (
    <ScrollView {...view}>
      {pages.map(page => (
        <Page key={page.pageNumber} page={page} />
      ))}
    </ScrollView>
  );
}

function Page({ page }: { page: PDFPageProxy }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [text, setText] = useState<string>();
  const { width, height } = page.getViewport({ scale: 1 });

  useEffect(() => {
    if (!canvas.current) return undefined;
    // A canvas 400 CSS pixels wide on a screen with ratio 2 needs 800 pixels, so a page of width
    // 600 is drawn at scale 800 / 600, about 1.33.
    const pixelsAcross = canvas.current.clientWidth * window.devicePixelRatio;
    const viewport = page.getViewport({ scale: pixelsAcross / width });
    // Setting the size empties a canvas, so this has to come before drawing.
    Object.assign(canvas.current, { width: viewport.width, height: viewport.height });
    const drawing = page.render({ canvas: canvas.current, viewport });
    drawing.promise.then(
      async () => {
        const { items } = await page.getTextContent();
        setText(items.map(item => ('str' in item ? item.str : '')).join(' '));
      },
      (error: unknown) => console.log('A page was not drawn to its end', error),
    );
    return () => drawing.cancel();
  }, [page, width]);

  return (
    <canvas
      ref={canvas}
      role="img"
      aria-label={text}
      style={{ ...pageStyle, aspectRatio: `${width} / ${height}` }}
    />
  );
}

const pageStyle: CSSProperties = {
  display: 'block',
  width: '100%',
  maxWidth: 640,
  margin: '0 auto 8px',
};
