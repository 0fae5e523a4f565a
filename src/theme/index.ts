export { CommonStyles } from './CommonStyles';
export { useTypefaces } from './faces';
export { ThemeProvider, useTheme, useThemeAwareObject } from './ThemeProvider';
export {
  defaultThemeId,
  orvikLightTheme,
  themeIds,
  themes,
  tovrelLightTheme,
  type StatusName,
  type Theme,
} from './themes';
