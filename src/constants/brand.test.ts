import { device } from '@/platform/device';
import { getBrandCode, getBrandHelpDetails, getBrandName, isAppOrvik, suffixedBrandName } from './brand';

const bundleIdentifier = jest.mocked(device.bundleIdentifier);

test.each([
  ['com.tovrel.axo.Dealer', 'Tovrel', 'TL'],
  ['com.orvik.cloud.service', 'Orvik', 'OV'],
  ['com.orvik.cloud.Service', 'Orvik', 'OV'],
  ['COM.orvik.cloud.service', 'Tovrel', 'TL'],
  ['', 'Tovrel', 'TL'],
])('the build %p belongs to %s', (identifier, name, code) => {
  bundleIdentifier.mockReturnValue(identifier);
  expect([getBrandName(), getBrandCode(), isAppOrvik()]).toEqual([name, code, name === 'Orvik']);
});

test.each([
  [undefined, 'Tovrel'],
  ['', 'Tovrel'],
  ['Tovrel', 'Tovrel Axo'],
  ['Orvik', 'Orvik'],
  ['Other', 'Others'],
  ['Unheard of', 'Tovrel Axo'],
])('texts call the product of the brand %p %p', (brand, product) => {
  bundleIdentifier.mockReturnValue('com.tovrel.axo.dealer');
  expect(suffixedBrandName(brand)).toBe(product);
});

test('only the brands with a support desk have a contact', () => {
  expect(getBrandHelpDetails('Orvik')).toMatchObject({ phone: expect.stringMatching(/^\+\d+$/) });
  expect(getBrandHelpDetails('Halvern')).toEqual({ phone: '', email: '' });
  expect(getBrandHelpDetails('Other')).toBeUndefined();
});
