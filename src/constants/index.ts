export * from './routes';
export * from './images';
export { Colors } from './colors';
export { FontFamily, FontSizes } from './fonts';
