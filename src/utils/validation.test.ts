import * as validation from './validation';

test.each([
  ['LOCATION_ZIP_SCHEMA', ['12345', '12345-6789'], ['', '1234', '123456', '12345-678']],
  ['LOCATION_ZIP_SCHEMA_CANADA', ['K1A 0B1', 'k1a0b1'], ['D1A 0B1', 'W1A 0B1', 'K1D 0B1', 'K1A  0B1']],
  ['LOCATION_NAME_SCHEMA', [' ', 'a'.repeat(100)], ['', 'a'.repeat(101), undefined]],
  ['LOCATION_APARTMENT_SCHEMA', ['', undefined, null, 'a'.repeat(125)], ['a'.repeat(126)]],
] as const)('%s', (name, valid, invalid) => {
  expect(valid.filter((text) => !validation[name].isValid(text))).toEqual([]);
  expect(invalid.filter((text) => validation[name].isValid(text))).toEqual([]);
});

test.each([
  [
    'DEALER_WEBSITE_REGEX',
    ['example.com', 'https://www.example.com', 'http://example.co/about/us', 'my-shop.example.net/'],
    [
      'example',
      'example.c',
      'example.123',
      'https://http://example.com',
      'example.com/page.html',
      'example.com/?a=b',
    ],
  ],
  ['US_PHONE_NUMBER', ['+1 (212) 555-0100'], ['+1(212) 555-0100', '2125550100']],
  ['ALPHANUMERIC_UNDERSCORE', ['A_1'], ['', 'A-1']],
  ['UPPERCASE_AND_DIGITS', ['', 'AB12'], ['ab12']],
] as const)('%s', (name, valid, invalid) => {
  expect(valid.filter((text) => !validation[name].test(text))).toEqual([]);
  expect(invalid.filter((text) => validation[name].test(text))).toEqual([]);
});

test('a long web address that is refused is refused at once', () => {
  const before = process.cpuUsage();
  expect(validation.DEALER_WEBSITE_REGEX.test(`example.com/${'a'.repeat(50)}.`)).toBe(false);
  expect(process.cpuUsage(before).user).toBeLessThan(100_000);
});

test('texts are reshaped', () => {
  expect('2125550100'.replace(validation.PHONE_NUMBER, '+1 ($1) $2-$3')).toBe('+1 (212) 555-0100');
  expect('21255501000'.replace(validation.PHONE_NUMBER, '+1 ($1) $2-$3')).toBe('21255501000');
  expect('-5.5°F'.replace(validation.EXTRACT_DIGITS, '')).toBe('5.5');
  expect('/files/12-HomeownerReport 7.pdf?x.pdf'.match(validation.HOMEOWNER_COMMISSIONING_REPORT)?.[0]).toBe(
    'HomeownerReport 7.pdf',
  );
});
