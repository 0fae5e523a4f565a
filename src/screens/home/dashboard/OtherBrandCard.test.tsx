import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { ThemeProvider, defaultThemeId } from '@/theme';
import { OtherBrandCard } from './OtherBrandCard';

jest.mock('@/api/auth', () => ({ AuthService: {} }));

test.each([
  ['Orvik', 'com.tovrel.axo.dealer', 'axoorvik://', 'com.orvik.cloud.service'],
  ['Tovrel', 'com.orvik.cloud.service', 'servaline://', 'com.tovrel.axo.dealer'],
])('a user of %s is led to that app, or to its store page', async (userBrand, ownApp, scheme, otherApp) => {
  jest.spyOn(device, 'bundleIdentifier').mockReturnValue(ownApp);
  jest.spyOn(device, 'platform').mockReturnValue('android');
  const open = jest.spyOn(links, 'open').mockReset();
  open.mockRejectedValueOnce(new Error('Not installed')).mockResolvedValueOnce();
  render(
    <ThemeProvider initialThemeId={defaultThemeId}>
      <OtherBrandCard userBrand={userBrand} />
    </ThemeProvider>,
  );
  fireEvent.press(screen.getByRole('link', { name: 'Click here' }));
  await waitFor(() => expect(open).toHaveBeenCalledTimes(2));
  expect(open.mock.calls).toEqual([[scheme], [`market://details?id=${otherApp}`]]);
});
