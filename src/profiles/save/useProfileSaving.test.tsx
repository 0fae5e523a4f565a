import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { InFlow, openFlow } from '@/flow';
import type { NameSaveProfileParams } from '@/routes/profiles';
import { OfflineDB, prepareOfflineDB } from '../offline/database';
import { addDataToRealm } from '../offline/writers';
import { profile } from '../testing/records';
import { useProfileSaving } from './useProfileSaving';

beforeAll(prepareOfflineDB);
// The toast of success would come when the test is long over.
beforeEach(() => void jest.useFakeTimers());

test('what a colleague has changed while a profile was open stays, but for what was changed here too', async () => {
  const opened = { tempSPMin: 10, tempSPMax: 30, units: 0 };
  const colleagues = { tempSPMin: 12, tempSPMax: 28, units: 0 };
  addDataToRealm(
    'SystemProfile',
    profile('one', { name: 'renamed', description: 'old', settings: JSON.stringify(colleagues) }),
  );
  const params = {
    id: 'one',
    thermostat_protocol: { id: 'protocol', name: 'Unitary', original_name: 'Unitary' },
    profileDetails: { name: 'one', description: 'old' },
    originalSettings: JSON.stringify(opened),
    settings: { ...opened, tempSPMax: 26, units: 1 },
  } as NameSaveProfileParams;
  const { flow } = openFlow('library');
  const wrapper = ({ children }: { children: ReactNode }) => <InFlow id={flow}>{children}</InFlow>;
  const navigation = { dispatch: jest.fn(), isFocused: () => true } as never;
  const { result } = renderHook(() => useProfileSaving(navigation, params), { wrapper });
  await act(() => result.current.save({ name: 'one', description: 'new', isUpdate: true }));
  const saved = OfflineDB.find('SystemProfile', 'one');
  expect(saved).toMatchObject({ name: 'renamed', description: 'new' });
  expect(JSON.parse(saved?.settings ?? '')).toEqual({
    tempSPMin: 12,
    tempSPMax: 26,
    units: 1,
  });
});
