import type { PDFDocumentProxy } from 'pdfjs-dist';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { PdfFileProps } from './PdfFile';

const GAP = 8;

export function PdfFile({ uri, onError }: PdfFileProps) {
  const [pdf, setPdf] = useState<PDFDocumentProxy>();
  const fail = useEffectEvent(onError);
  useEffect(() => {
    let isShown = true;
    // The PDF reader is large, so it is loaded with the first PDF.
    const opening = import('./openPdf.web').then(({ openPdf }) => openPdf(uri));
    opening
      .then(({ promise }) => promise)
      .then(
        (opened) => isShown && setPdf(opened),
        (error) => isShown && fail(error),
      );
    return () => {
      isShown = false;
      opening.then(
        (task) => task.destroy(),
        () => {},
      );
    };
  }, [uri]);
  return (
    <div style={{ flex: 1, overflowY: 'auto' }}>
      {pdf && Array.from({ length: pdf.numPages }, (_, index) => <Page key={index} pdf={pdf} number={index + 1} />)}
    </div>
  );
}

/** Draws a page only while it is near the visible part: a long document would fill the memory. */
function Page({ pdf, number }: { pdf: PDFDocumentProxy; number: number }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  useEffect(() => {
    const element = canvas.current!;
    let stop = () => {};
    const observer = new IntersectionObserver(
      ([{ isIntersecting }]) => {
        stop();
        if (isIntersecting) stop = draw(pdf, number, element);
        else element.width = 0;
      },
      { rootMargin: '100%' },
    );
    observer.observe(element);
    return () => {
      observer.disconnect();
      stop();
    };
  }, [pdf, number]);
  return (
    <canvas
      ref={canvas}
      role="img"
      aria-label={`第${number}页`}
      style={{ display: 'block', width: '100%', aspectRatio: '210 / 297', marginBottom: GAP, backgroundColor: '#fff' }}
    />
  );
}

function draw(pdf: PDFDocumentProxy, number: number, canvas: HTMLCanvasElement) {
  let stop = () => {};
  let isWanted = true;
  void pdf.getPage(number).then((page) => {
    if (!isWanted) return;
    const { width, height } = page.getViewport({ scale: 1 });
    const scale = (canvas.clientWidth * devicePixelRatio) / width;
    canvas.style.aspectRatio = `${width} / ${height}`;
    Object.assign(canvas, { width: width * scale, height: height * scale });
    const task = page.render({ canvas, viewport: page.getViewport({ scale }) });
    stop = () => task.cancel();
    // A cancelled drawing also ends here.
    task.promise.catch(() => {});
  });
  return () => {
    isWanted = false;
    stop();
  };
}
