import type { View } from 'react-native';
import { saved } from '../files/saved';

const PATH = '/pictures/capture.png';

/**
 * Takes a picture of a view, as a PNG file. Gives its path. A browser draws a copy of the view that brings its own
 * styles and typefaces, since a picture may fetch nothing.
 */
export async function capture(view: View): Promise<string> {
  const element = view as unknown as HTMLElement;
  const { width, height } = element.getBoundingClientRect();
  const content = new XMLSerializer().serializeToString(withStyles(element));
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><style>${await typefaces()}</style><foreignObject width="100%" height="100%">${content}</foreignObject></svg>`;

  const picture = new Image();
  picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(drawing)}`;
  await picture.decode();
  const canvas = document.createElement('canvas');
  canvas.width = width * devicePixelRatio;
  canvas.height = height * devicePixelRatio;
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/png'));
  if (!file) throw new Error('The browser cannot take pictures');
  saved.set(PATH, file);
  return PATH;
}

function withStyles(element: Element): Element {
  const copy = element.cloneNode(false) as Element;
  const style = Array.from(getComputedStyle(element)).map(
    (name) => `${name}:${getComputedStyle(element).getPropertyValue(name)}`,
  );
  copy.setAttribute('style', style.join(';'));
  for (const child of Array.from(element.childNodes)) {
    copy.append(child instanceof Element ? withStyles(child) : child.cloneNode());
  }
  return copy;
}

/** The page's typefaces, with their files inside. */
async function typefaces(): Promise<string> {
  const rules = Array.from(document.styleSheets).flatMap((sheet) => Array.from(sheet.cssRules));
  const faces = rules.filter((rule) => rule instanceof CSSFontFaceRule);
  const embedded = faces.map(async ({ cssText }) => {
    const address = /url\("?([^")]+)"?\)/.exec(cssText)?.[1];
    return address ? cssText.replace(address, await contentOf(address)) : cssText;
  });
  return (await Promise.all(embedded)).join('');
}

async function contentOf(address: string): Promise<string> {
  const content = await (await fetch(address)).blob();
  return new Promise((resolve) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.readAsDataURL(content);
  });
}
