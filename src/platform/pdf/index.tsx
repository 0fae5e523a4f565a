import { useState } from 'react';
import { ScrollView } from 'react-native';
import Pdf, { type PdfProps } from 'react-native-pdf';
import type { PdfViewProps } from './types';

export type * from './types';

const FIT_WIDTH = 0;
const FIT_BOTH = 2;

export function PdfView({ path, page, onLoad, onError, style }: PdfViewProps) {
  const viewer: PdfProps = {
    // The viewer decodes it.
    source: { uri: `file://${encodeURI(path)}` },
    onError,
    renderActivityIndicator: () => <></>,
  };
  if (page === undefined) {
    return <Pdf {...viewer} fitPolicy={FIT_BOTH} onLoadComplete={(count) => onLoad?.(count)} style={style} />;
  }
  return <SinglePage key={path} viewer={viewer} page={page} onLoad={onLoad} style={style} />;
}

interface SinglePageProps extends Pick<PdfViewProps, 'onLoad' | 'style'> {
  viewer: PdfProps;
  page: number;
}

/** A page has the shape of a letter until it tells its own. */
const LETTER = 11 / 8.5;

/**
 * Android's viewer takes a single page for the whole file, and stays on it: so the pages are counted first, and then
 * each has a viewer of its own. A viewer of a single page takes no touches: a long page scrolls around it.
 */
function SinglePage({ viewer, page, onLoad, style }: SinglePageProps) {
  const [isCounted, setCounted] = useState(false);
  const [width, setWidth] = useState(0);
  const [shape, setShape] = useState(LETTER);
  return (
    <ScrollView key={page} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={style}>
      {width > 0 && (
        <Pdf
          {...viewer}
          key={isCounted ? 'page' : 'file'}
          singlePage={isCounted}
          page={isCounted ? page + 1 : 1}
          fitPolicy={FIT_WIDTH}
          spacing={0}
          onLoadComplete={(count, _path, size) => {
            if (size.width > 0) setShape(size.height / size.width);
            if (isCounted) return;
            setCounted(true);
            onLoad?.(count);
          }}
          style={{ width, height: width * shape }}
        />
      )}
    </ScrollView>
  );
}
