import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { UPDATE_THERMOSTAT_DATAMAP } from '@/api/documents';
import { setCopyDatamap, setDatamap } from '@/datamap';
import { findFlow, hand, InFlow, openFlow, type FlowTarget } from '@/flow';
import { setCurrentTask } from '@/flow/job';
import { graphqlClient } from '@/platform/graphql';
import { OfflineDB, prepareOfflineDB } from '@/profiles/offline/database';
import { startEditing } from '@/profiles/openEditor';
import { family } from '@/profiles/testing/records';
import type { SystemProfileEditParams } from '@/routes/profiles';
import * as thermostat from '@/tools/local/thermostat';
import { useProfileHandover } from './useProfileHandover';

jest.mock('@/platform/wifi', () => ({ wifi: {} }));

const settings = { tempSPMin: 10, tempSPMax: 30, tempIndoor: 21 };
const profile = {
  id: 'one',
  thermostat_protocol: { id: 'protocol', name: 'Unitary', original_name: 'Unitary' },
  profileDetails: { name: 'Attic', description: '' },
  equipment_models: [family('outdoor')],
  settings: JSON.stringify(settings),
} as unknown as SystemProfileEditParams;

const write = jest.spyOn(thermostat, 'setThermostatProperties');
const isElsewhere = jest.spyOn(thermostat, 'isOnOtherNetwork');
const query = jest.spyOn(graphqlClient, 'query');
const navigation = { goBack: jest.fn(), navigate: jest.fn() };

const keepWritable = (...keys: string[]) =>
  OfflineDB.write(() => {
    OfflineDB.delete('WritableKeys');
    keys.forEach((key_name) => OfflineDB.save('WritableKeys', { key_name }));
  });

beforeAll(async () => {
  await prepareOfflineDB();
  const known = { ...family('outdoor'), title: '', thermostat_protocol_id: 'protocol' };
  OfflineDB.write(() => OfflineDB.save('EquipmentModels', known));
});
beforeEach(() => {
  jest.clearAllMocks();
  keepWritable('tempSPMin', 'tempSPMax');
  write.mockResolvedValue({ status: 'success' });
  isElsewhere.mockResolvedValue(false);
  query.mockResolvedValue({ data: { updateThermostatDatamap: true } } as never);
});

function edit(target: FlowTarget, change = true) {
  const start = [
    hand({ accessPoint: target === 'job' ? undefined : 'THERMOSTAT_1' }),
    startEditing(settings),
  ];
  const { flow: id } = openFlow(target, ...start, setCurrentTask({ id: 'task' }));
  const wrapper = ({ children }: { children: ReactNode }) => <InFlow id={id}>{children}</InFlow>;
  const { result } = renderHook(
    () => useProfileHandover({ navigation: navigation as never, profile, onLeft: jest.fn() }),
    { wrapper },
  );
  const flow = findFlow(id);
  if (change) [setDatamap, setCopyDatamap].forEach((set) => flow?.dispatch(set({ tempSPMax: 26 })));
  return { result, flow };
}

const sentToJob = () =>
  query.mock.calls.map(([{ document, variables }]) => {
    expect(document).toBe(UPDATE_THERMOSTAT_DATAMAP);
    const { job_thermostat_id, data } = variables as { job_thermostat_id: string; data: string };
    return [job_thermostat_id, JSON.parse(data)];
  });

test('a thermostat gets the profile with the changes over it, as far as it takes them', async () => {
  const joined = edit('joinedThermostat').result;
  await act(() => joined.current.proceed());
  expect(write.mock.calls).toEqual([[{ tempSPMin: 10, tempSPMax: 26 }, 'THERMOSTAT_1']]);
  expect(joined.current.alert?.positiveButtonText).toBe('Save');

  const ofJob = edit('job', false).result;
  await act(() => ofJob.current.proceed());
  expect(sentToJob()).toEqual([['task', { tempSPMin: 10, tempSPMax: 30 }]]);
  expect(ofJob.current.alert).toMatchObject({
    title: 'Profile Successfully Applied',
    positiveButtonText: 'OK',
  });
});

test.each<[string, FlowTarget, () => unknown, string, number]>([
  [
    'is refused',
    'joinedThermostat',
    () => write.mockResolvedValue({ status: 'failed' }),
    'Failed to upload profile',
    1,
  ],
  ['has nothing in it', 'joinedThermostat', () => keepWritable(), 'Failed to upload profile', 0],
  [
    'would reach another thermostat',
    'joinedThermostat',
    () => isElsewhere.mockResolvedValue(true),
    'Thermostat Not Joined',
    0,
  ],
  [
    'is refused by the cloud',
    'job',
    () => query.mockResolvedValue({ data: null } as never),
    'Profile Upload Failed',
    0,
  ],
])('a profile that %s is not told as applied', async (_case, target, spoil, title, writes) => {
  spoil();
  const { result } = edit(target);
  await act(() => result.current.proceed());
  expect(result.current.alert?.title).toBe(title);
  expect(write).toHaveBeenCalledTimes(writes);
});

test('changes are given up only once the user has agreed, and then wholly', () => {
  const { result, flow } = edit('joinedThermostat');
  act(() => result.current.leave());
  expect(navigation.goBack).not.toHaveBeenCalled();
  act(() => result.current.alert?.onPressPositive?.());
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  expect(flow?.getState().systemProfile).toMatchObject({ datamap: { tempSPMax: 30 }, copyDatamap: {} });
});
