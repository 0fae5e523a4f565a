import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { device } from '@/platform/device';
import {
  defaultThemeId,
  orvikLightTheme,
  ThemeProvider,
  tovrelLightTheme,
  useTheme,
  useThemeAwareObject,
} from '.';
import type { Theme } from './themes';

const inProvider = ({ children }: { children: ReactNode }) => (
  <ThemeProvider initialThemeId={defaultThemeId}>{children}</ThemeProvider>
);

const runAs = (bundle: string) => jest.mocked(device.bundleIdentifier).mockReturnValue(bundle);

test.each([
  ['com.tovrel.axo.dealer', tovrelLightTheme],
  ['com.orvik.cloud.service', orvikLightTheme],
  ['com.somebody.else', tovrelLightTheme],
])('the app %s keeps its own theme, whichever is asked for', async (bundle, theme) => {
  runAs(bundle);
  const { result } = await renderHook(useTheme, { wrapper: inProvider });
  expect(result.current.theme).toBe(theme);
  for (const wish of ['orvik-light-theme', 'toString', '', undefined]) {
    await act(async () => result.current.changeTheme(wish));
    expect(result.current.theme).toBe(theme);
  }
});

test('outside the provider there is the Tovrel theme, also in the Orvik app', async () => {
  runAs('com.orvik.cloud.service');
  const { result } = await renderHook(useTheme);
  expect(result.current.theme).toBe(tovrelLightTheme);
});

test('a component builds its styles once, and again when what they depend on changes', async () => {
  const createStyles = jest.fn((theme: Theme) => ({ title: { color: theme.colors.text.title } }));
  const { result, rerender } = await renderHook(
    ({ size }: { size: number }) => useThemeAwareObject(createStyles, size),
    { initialProps: { size: 1 }, wrapper: inProvider },
  );
  const first = result.current;
  await rerender({ size: 1 });
  expect(result.current).toBe(first);
  await rerender({ size: 2 });
  expect(createStyles).toHaveBeenCalledTimes(2);
});

const luminance = (color: string): number => {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((start) => {
    const channel = parseInt(color.slice(start, start + 2), 16) / 255;
    return channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
};

const contrast = (one: string, other: string): number => {
  const [dark = 0, light = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
};

const { background, text, button, disabled } = tovrelLightTheme.colors;
const grounds = [background.primary, background.wrapper, background.screen];

test.each([
  ['secondary text', text.secondary, grounds],
  ['grey text', text.gray, grounds],
  ['dark grey text', text.darkGray, grounds],
  ['blue text', text.tint, grounds],
  ['a link in a notice', text.link, [background.primary, ...Object.values(background.banner)]],
  ['the text of a value that cannot be changed', disabled.text, [background.primary]],
  [
    'white text on the second button',
    text.light,
    [button.secondary, button.disabled, background.primaryButton],
  ],
])('%s can be read in the sun', (_name, color, behind) => {
  for (const ground of behind) expect(contrast(color, ground)).toBeGreaterThanOrEqual(4.5);
});
