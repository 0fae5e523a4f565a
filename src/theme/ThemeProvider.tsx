import { createContext, useCallback, useContext, useMemo, useState, type ReactNode } from 'react';
import { Dimensions } from 'react-native';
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

type StyleFactory<Styles> = (theme: Theme) => Styles;

/** Rows of one kind share their styles. Sizes follow the window, so a new size starts afresh. */
let builtStyles = new WeakMap<StyleFactory<unknown>, Map<Theme, unknown>>();
Dimensions.addEventListener('change', () => {
  builtStyles = new WeakMap();
});

function stylesOf<Styles>(createStyles: StyleFactory<Styles>, theme: Theme): Styles {
  const byTheme = builtStyles.get(createStyles) ?? new Map<Theme, unknown>();
  builtStyles.set(createStyles, byTheme);
  if (!byTheme.has(theme)) byTheme.set(theme, createStyles(theme));
  return byTheme.get(theme) as Styles;
}

/**
 * The styles that a component's factory builds from the theme. Keep the factory outside the component. One that
 * reads something else too builds styles of its own again whenever that `dependency` changes.
 */
export function useThemeAwareObject<Styles>(
  createStyles: StyleFactory<Styles>,
  dependency?: unknown,
): Styles {
  const { theme } = useTheme();
  return useMemo(
    () => (dependency === undefined ? stylesOf(createStyles, theme) : createStyles(theme)),
    [createStyles, theme, dependency],
  );
}
