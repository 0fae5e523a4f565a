import { readBuildSettings } from './settings';

const complete = process.env;

test('a complete environment gives typed settings', () => {
  expect(readBuildSettings(complete)).toMatchObject({ brand: 'Tovrel', environment: 'Staging' });
});

test.each([
  ['a missing address', { SERVALINE_GRAPHQL_ENDPOINT: undefined }, 'SERVALINE_GRAPHQL_ENDPOINT is missing'],
  [
    'a malformed password',
    { SERVALINE_ACCESS_POINT_PASSWORD: 'secret' },
    'SERVALINE_ACCESS_POINT_PASSWORD is malformed',
  ],
  ['no key outside development', { SERVALINE_API_KEY: undefined }, 'SERVALINE_API_KEY is missing'],
])('%s stops the build with the name and without the value', (_case, change, message) => {
  const read = () => readBuildSettings({ ...complete, ...change });
  expect(read).toThrow(message);
  expect(read).not.toThrow('secret');
});

test('a development environment does without the key', () => {
  const settings = readBuildSettings({
    ...complete,
    SERVALINE_ENVIRONMENT: 'Development',
    SERVALINE_API_KEY: undefined,
  });
  expect(settings.apiKey).toBeUndefined();
});
