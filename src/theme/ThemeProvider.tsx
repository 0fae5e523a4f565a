import { createContext, useCallback, useContext, useMemo, useState, type ReactNode } from 'react';
import { AppBrand, getBrandName } from '@/constants/brand';
import { defaultThemeId, orvikLightTheme, themes, tovrelLightTheme, type Theme } from './themes';

interface ThemeContextValue {
  theme: Theme;
  /** Records the wish for a theme; the theme itself follows the app's brand alone. */
  changeTheme: (themeId?: string) => void;
}

const ThemeContext = createContext<ThemeContextValue>({
  theme: tovrelLightTheme,
  changeTheme: () => console.warn('Theme provider is not rendered!'),
});

export function ThemeProvider({ initialThemeId, children }: { initialThemeId: string; children: ReactNode }) {
  const [requestedThemeId, setRequestedThemeId] = useState(initialThemeId);
  const changeTheme = useCallback(
    (themeId?: string) =>
      setRequestedThemeId(themeId && Object.hasOwn(themes, themeId) ? themeId : defaultThemeId),
    [],
  );
  const value = useMemo(
    () => ({ theme: getBrandName() === AppBrand.Orvik ? orvikLightTheme : tovrelLightTheme, changeTheme }),
    // A new wish hands every reader a new value, though the theme stays the brand's.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [requestedThemeId, changeTheme],
  );
  return <ThemeContext.Provider value={value}>{children}</ThemeContext.Provider>;
}

export const useTheme = (): ThemeContextValue => useContext(ThemeContext);

/**
 * The styles that a component's factory builds from the theme, built again only when the factory, the
 * theme or `dependency` changes. Keep the factory outside the component.
 */
export function useThemeAwareObject<Styles>(
  createStyles: (theme: Theme) => Styles,
  dependency?: unknown,
): Styles {
  const { theme } = useTheme();
  // eslint-disable-next-line react-hooks/exhaustive-deps
  return useMemo(() => createStyles(theme), [createStyles, theme, dependency]);
}
