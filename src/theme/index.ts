export { CommonStyles } from './CommonStyles';
export { fetchTypefaces, useTypefaces } from './faces';
export { ThemeProvider, useTheme, useThemeAwareObject } from './ThemeProvider';
export { defaultThemeId, orvikLightTheme, tovrelLightTheme, type Theme } from './themes';
