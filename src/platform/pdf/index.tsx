import Pdf from 'react-native-pdf';
import type { PdfViewProps } from './types';

export type * from './types';

const FIT_WIDTH = 0;
const FIT_BOTH = 2;

export function PdfView({ path, page, onLoad, onError, style }: PdfViewProps) {
  const isSingle = page !== undefined;
  return (
    <Pdf
      source={{ uri: `file://${path}` }}
      singlePage={isSingle}
      page={isSingle ? page + 1 : undefined}
      fitPolicy={isSingle ? FIT_WIDTH : FIT_BOTH}
      onLoadComplete={onLoad}
      onError={(failure) => onError?.(failure as Error)}
      style={style}
    />
  );
}
