import { act, renderHook, waitFor } from '@testing-library/react-native';
import type * as React from 'react';
import { OfflineDB, prepareOfflineDB } from '../offline/database';
import { addDataToRealm } from '../offline/writers';
import { CloudOfProfiles } from '../testing/cloudOfProfiles';
import { profile } from '../testing/records';
import { signInTo } from '../testing/signIn';
import { useProfiles } from './useProfiles';

jest.mock('@react-navigation/native', () => {
  const { useEffect } = jest.requireActual<typeof React>('react');
  return { useFocusEffect: (effect: React.EffectCallback) => useEffect(effect, [effect]) };
});

const protocol = { id: 'protocol', name: 'unitary systems', original_name: 'Unitary' };

beforeAll(prepareOfflineDB);

test.each([
  ['never had the profiles', []],
  ['has those of another organisation', [profile('theirs', { organization_id: 'southwind' })]],
])('a phone that %s says that they are missing, not that there are none', async (_phone, rows) => {
  OfflineDB.write(() => OfflineDB.delete('SystemProfile'));
  addDataToRealm('SystemProfile', rows);
  signInTo('northwind');
  const cloud = new CloudOfProfiles();
  const { getSystemProfiles } = cloud.answers;
  Object.assign(cloud.answers, { getSystemProfiles: () => null });
  const { result } = renderHook(() => useProfiles(protocol));
  await waitFor(() => expect(result.current.state).toBe('failed'));

  Object.assign(cloud.answers, { getSystemProfiles });
  await act(() => result.current.load());
  expect(result.current).toMatchObject({ loaded: [], state: 'loaded' });

  cloud.profiles.set('one', profile('one'));
  await act(() => result.current.load());
  expect(result.current).toMatchObject({ loaded: [{ id: 'one' }], state: 'loaded' });
});
