import type { PDFDocumentProxy } from 'pdfjs-dist';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { saved } from '../files/saved';
import type { PdfViewProps } from './types';

export type * from './types';

async function open(path: string): Promise<PDFDocumentProxy> {
  const content = saved.get(path);
  if (!content) throw new Error('There is no such file');
  const [pdfjs, worker] = await Promise.all([
    import('pdfjs-dist/legacy/build/pdf.mjs'),
    import('pdfjs-dist/legacy/build/pdf.worker.mjs'),
  ]);
  // Without an address of its own the worker runs in the page.
  Object.assign(globalThis, { pdfjsWorker: worker });
  return pdfjs.getDocument({ data: await content.arrayBuffer(), isEvalSupported: false }).promise;
}

export function PdfView({ path, page, onLoad, onError, style }: PdfViewProps) {
  const [file, setFile] = useState<PDFDocumentProxy>();
  const [width, setWidth] = useState(0);
  const report = useRef({ onLoad, onError });
  useLayoutEffect(() => {
    report.current = { onLoad, onError };
  });

  useEffect(() => {
    let isCurrent = true;
    const opening = open(path);
    opening.then(
      (opened) => {
        if (!isCurrent) return;
        setFile(opened);
        report.current.onLoad?.(opened.numPages);
      },
      (failure: Error) => isCurrent && report.current.onError?.(failure),
    );
    return () => {
      isCurrent = false;
      setFile(undefined);
      opening.then(
        (opened) => opened.destroy(),
        () => undefined,
      );
    };
  }, [path]);

  const pages = page === undefined ? Array.from({ length: file?.numPages ?? 0 }, (_, at) => at) : [page];
  return (
    <ScrollView
      key={page} // the next page begins at its top
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={style}
    >
      {file && width > 0 && pages.map((at) => <Page key={at} file={file} page={at} width={width} />)}
    </ScrollView>
  );
}

function Page({ file, page, width }: { file: PDFDocumentProxy; page: number; width: number }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  useEffect(() => {
    let stop = () => {};
    let isCurrent = true;
    const draw = async () => {
      const content = await file.getPage(page + 1);
      const context = canvas.current?.getContext('2d');
      if (!isCurrent || !canvas.current || !context) return;
      const scale = (width / content.getViewport({ scale: 1 }).width) * window.devicePixelRatio;
      const viewport = content.getViewport({ scale });
      Object.assign(canvas.current, { width: viewport.width, height: viewport.height });
      const drawing = content.render({ canvasContext: context, viewport });
      stop = () => drawing.cancel();
      await drawing.promise;
    };
    // A drawing that is stopped for the next page fails too.
    draw().catch(() => undefined);
    return () => {
      isCurrent = false;
      stop();
    };
  }, [file, page, width]);
  return <canvas ref={canvas} aria-label={`Page ${page + 1}`} style={{ width, display: 'block' }} />;
}
