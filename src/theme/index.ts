export { CommonStyles } from './CommonStyles';
export { useTypefaces } from './faces';
export { ThemeProvider, useTheme, useThemeAwareObject } from './ThemeProvider';
export { defaultThemeId, orvikLightTheme, tovrelLightTheme, type Theme } from './themes';
