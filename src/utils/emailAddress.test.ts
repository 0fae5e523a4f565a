import { areEmailAddresses } from './emailAddress';

test.each([
  ['  Ann.Lee@Example.COM ', true, true],
  ['ann@[10.0.0.255]', true, true],
  ['"ann lee"@example.com', true, true],
  ['ann@example', false, false],
  ['ann@example.c', false, false],
  ['ann..lee@example.com', false, false],
  ['ann@lee@example.com', false, false],
  ['   ', false, false],
  ['ann@example.com, bob@example.com', false, true],
  ['ann@example.com,,bob@example.com', false, false],
  ['ann@example.com; bob@example.com', false, false],
])('"%s" is one address: %s, a list of addresses: %s', (text, one, several) => {
  expect(areEmailAddresses(text, false)).toBe(one);
  expect(areEmailAddresses(text, true)).toBe(several);
});
