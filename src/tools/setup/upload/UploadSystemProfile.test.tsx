import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { OfflineDB, prepareOfflineDB } from '@/profiles/offline/database';
import { addDataToRealm } from '@/profiles/offline/writers';
import { profile } from '@/profiles/testing/records';
import { signInTo } from '@/profiles/testing/signIn';
import type { ProfileUploadParams } from '@/routes/profiles';
import { UploadSystemProfile } from './UploadSystemProfile';

jest.mock('@/components/common/navigation/useBackAction', () => ({ useBackAction: jest.fn() }));
jest.mock('../../local/thermostat', () => ({ getWifiScanResults: async () => undefined }));

beforeAll(async () => {
  await prepareOfflineDB();
  signInTo('northwind');
});

test('profiles that cannot be read are not said to be none, and can be read again', async () => {
  const r33 = { id: 'protocol', name: 'R33' };
  addDataToRealm('SystemProfile', profile('Lake house', { thermostat_protocol: r33 as never }));
  const read = jest.spyOn(OfflineDB, 'read').mockImplementation((table) => {
    if (table === 'SystemProfile') throw new Error('disk I/O error');
    return [r33] as never;
  });
  const params = { outdoorFamilyId: 'outdoor', indoorFamilyId: 'indoor' } as ProfileUploadParams;
  render(<UploadSystemProfile navigation={{} as never} route={{ params } as never} />);
  const refresh = await screen.findByText('Refresh');
  expect(screen.queryByText(/^No profiles/)).toBeNull();
  read.mockRestore();
  await act(async () => fireEvent.press(refresh));
  await screen.findByText('Lake house');
});
