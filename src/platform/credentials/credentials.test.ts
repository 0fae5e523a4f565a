import AsyncStorage from '@react-native-async-storage/async-storage';
import { credentials } from '.';

/** Like that of iOS, it outlives the app. */
let mockEntry: { username: string; password: string } | false = false;

jest.mock('react-native-keychain', () => ({
  getGenericPassword: async () => mockEntry,
  setGenericPassword: async (username: string, password: string) => {
    mockEntry = { username, password };
  },
}));

test('an entry is read again, but not by an app that was deleted and installed anew', async () => {
  const entry = { username: 'dealer', password: 'tokens' };
  await credentials.write(entry.username, entry.password);
  expect(await credentials.read()).toEqual(entry);
  await AsyncStorage.clear();
  expect(await credentials.read()).toBeNull();
});

test('a phone that has become full keeps the newest entry', async () => {
  await credentials.write('dealer', 'tokens');
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('No space left on device'));
  await credentials.write('dealer', 'next tokens');
  expect(await credentials.read()).toEqual({ username: 'dealer', password: 'next tokens' });
});
