/** Only some browsers have it, and TypeScript does not know it. */
declare const BarcodeDetector:
  (new () => { detect(picture: ImageBitmap): Promise<{ rawValue: string }[]> }) | undefined;

/** The text of the first barcode or QR code in a picture; empty when it holds none. */
export async function readCode(picture: Blob): Promise<string> {
  const bitmap = await createImageBitmap(picture).catch(() => undefined);
  if (!bitmap) return '';
  return (await detect(bitmap)) || (await search(bitmap));
}

async function detect(bitmap: ImageBitmap): Promise<string> {
  if (typeof BarcodeDetector === 'undefined') return '';
  const codes = await new BarcodeDetector().detect(bitmap).catch(() => []);
  return codes[0]?.rawValue ?? '';
}

/** A code that fills the picture is found in a small copy, one far away only in a large one. */
const longestSides = [800, 1600, 3200];

async function search(bitmap: ImageBitmap): Promise<string> {
  const reader = await import('@zxing/library');
  const hints = new Map([[reader.DecodeHintType.TRY_HARDER, true]]);
  const size = Math.max(bitmap.width, bitmap.height);
  for (const side of longestSides) {
    const canvas = document.createElement('canvas');
    const scale = Math.min(1, side / size);
    canvas.width = Math.round(bitmap.width * scale);
    canvas.height = Math.round(bitmap.height * scale);
    canvas.getContext('2d')?.drawImage(bitmap, 0, 0, canvas.width, canvas.height);
    const source = new reader.HTMLCanvasElementLuminanceSource(canvas);
    try {
      return new reader.MultiFormatReader()
        .decode(new reader.BinaryBitmap(new reader.HybridBinarizer(source)), hints)
        .getText();
    } catch {
      // Nothing found at this size.
    }
    if (side >= size) break;
  }
  return '';
}
