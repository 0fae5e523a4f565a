import type { View } from 'react-native';
import { saved } from '../files/saved';
import { fontAddresses } from '../fonts/declareFonts';

const PATH = '/pictures/capture.png';

/**
 * Takes a picture of a view, as a PNG file. Gives its path. A browser draws a copy of the view that brings the page's
 * styles and its own typefaces, since a picture may fetch nothing.
 */
export async function capture(view: View): Promise<string> {
  const element = view as unknown as HTMLElement;
  const { width, height } = element.getBoundingClientRect();
  const content = new XMLSerializer().serializeToString(element);
  const styles = (await stylesFor(element)).replaceAll('&', '&amp;').replaceAll('<', '&lt;');
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><style>${styles}</style><foreignObject width="100%" height="100%">${content}</foreignObject></svg>`;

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

/** The page's rules, and the faces that the element writes with, their files inside. */
async function stylesFor(element: Element): Promise<string> {
  const pieces = [element, ...Array.from(element.querySelectorAll('*'))];
  const written = new Set(pieces.map((piece) => getComputedStyle(piece).fontFamily.replace(/"/g, '')));
  const faces = Array.from(written, async (name) => {
    const address = fontAddresses.get(name);
    return address ? `@font-face{font-family:"${name}";src:url(${await contentOf(address)})}` : '';
  });
  const rules = Array.from(document.styleSheets).flatMap((sheet) => Array.from(sheet.cssRules));
  return [...(await Promise.all(faces)), ...rules.map(({ cssText }) => cssText)].join('');
}

async function contentOf(address: string): Promise<string> {
  const content = await (await fetch(address)).blob();
  return new Promise((resolve) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.readAsDataURL(content);
  });
}
