/** Refused: only the phone's settings can allow it. */
export type CameraAccess = 'asking' | 'granted' | 'refused';

export interface CodeScannerProps {
  /**
   * Receives the text of each barcode or QR code in view, again and again while it stays in view. In a browser,
   * once for each picture chosen; an empty text means that the picture holds no code.
   */
  onRead: (text: string) => void;
}
