import { format, subHours } from 'date-fns';
import { KeyValueStorage } from '@/api/storage';
import { updatePrompt } from './versionCheck';

const record = {
  ios_supported_version: '2.0.0',
  ios_current_version: '2.5.0',
  android_supported_version: '1.0.0',
  android_current_version: '1.0.0',
  force_message: 'Update now',
};

const skippedHoursAgo = (hours: number | null) =>
  hours === null
    ? KeyValueStorage.deleteItem('LastSkippedVersionAlertDate')
    : KeyValueStorage.setItem(
        'LastSkippedVersionAlertDate',
        format(subHours(new Date(), hours), 'yyyy-MM-dd HH:mm:ss'),
      );

test.each([
  ['below the supported version, even just after a skip', '1.9.0', 1, 'forced'],
  ['equal to the supported version, never skipped', '2.0.0', null, 'optional'],
  ['outdated, skipped 23 hours ago', '2.1.0', 23, 'none'],
  ['outdated, skipped 24 hours ago', '2.1.0', 24, 'optional'],
  ['outdated, skipped while the clock was ahead', '2.1.0', -48, 'optional'],
  ['the current version', '2.5.0', null, 'none'],
  ['a pre-release of an outdated version', '2.1.0-beta.1', null, 'none'],
  ['no version at all', 'unknown', null, 'none'],
])('%s', async (_case, version, skipped, expected) => {
  await skippedHoursAgo(skipped);
  const prompt = await updatePrompt(record, version, 'ios');
  expect(prompt ? (prompt.forced ? 'forced' : 'optional') : 'none').toBe(expected);
});

test('each platform has its own versions, and the cloud its own words', async () => {
  await skippedHoursAgo(null);
  expect(await updatePrompt(record, '1.0.0', 'android')).toBeNull();
  expect(await updatePrompt(record, '1.0.0', 'ios')).toEqual({ forced: true, message: 'Update now' });
});
