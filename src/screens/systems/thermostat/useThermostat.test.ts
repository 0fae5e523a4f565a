import { act, renderHook, waitFor } from '@testing-library/react-native';
import { followThermostat } from '@/api/live/thermostat';
import { ThermostatService } from '@/api/services';
import { useThermostat } from './useThermostat';

jest.mock('@/api/live/thermostat', () => ({ followThermostat: jest.fn(() => jest.fn()) }));

type Details = Awaited<ReturnType<typeof ThermostatService.getThermostatDetails>>;

const details = (access_level: string, datamap: object, expired_at: string | null = null): Details => ({
  name: 'Hall',
  access_level,
  expired_at,
  datamap: JSON.stringify(datamap),
  thermostat_protocol: null,
  performance_category: null,
});
const getThermostatDetails = jest.spyOn(ThermostatService, 'getThermostatDetails');
const open = () => renderHook(() => useThermostat('t', 's', 'o'));
const pushes = () => jest.mocked(followThermostat).mock.lastCall![3];

test('the held datamap outlives a reading, but not another access', async () => {
  getThermostatDetails.mockResolvedValue(details('View', { mode: 1, commissionStatus: '1' }));
  const { result } = open();
  await waitFor(() => expect(result.current.datamap).toEqual({ mode: 1, commissionStatus: 1 }));
  await act(async () => pushes().onDatamap({ mode: '2' } as never));
  await act(async () => result.current.changeDatamap({ commissionStatus: 0 }));
  await act(async () => pushes().onStatus());
  expect(result.current.datamap).toEqual({ mode: 2, commissionStatus: 0 });

  getThermostatDetails.mockResolvedValue(details('Full', { mode: 3 }));
  await act(async () => pushes().onStatus());
  expect(result.current.datamap).toEqual({ mode: 3 });
});

test('a gap is made good without losing the chosen menus and what is pushed meanwhile', async () => {
  getThermostatDetails.mockResolvedValue(details('Full', { mode: 1, hspHome: 20, commissionStatus: 1 }));
  const { result } = open();
  await waitFor(() => expect(result.current.datamap).toBeDefined());
  await act(async () => result.current.changeDatamap({ commissionStatus: 0 }));
  getThermostatDetails.mockImplementationOnce(async () => {
    pushes().onDatamap({ hspHome: 22 });
    return details('Full', { mode: 4, hspHome: 21, commissionStatus: 1 });
  });
  await act(async () => pushes().onGap());
  expect(result.current.datamap).toEqual({ mode: 4, hspHome: 22, commissionStatus: 0 });
});

test('a gap is made good though a new status is read at the same time', async () => {
  getThermostatDetails.mockResolvedValue(details('Full', { mode: 1 }));
  const { result } = open();
  await waitFor(() => expect(result.current.datamap).toEqual({ mode: 1 }));
  getThermostatDetails.mockResolvedValue(details('Full', { mode: 2 }));
  await act(async () => {
    pushes().onGap();
    pushes().onStatus();
  });
  expect(result.current.datamap).toMatchObject({ mode: 2 });
});

test('temporary access is read again when it ends, by the clock of the cloud', async () => {
  jest.useFakeTimers();
  const end = new Date(Date.now() + 60_000).toISOString();
  getThermostatDetails.mockResolvedValue(details('Temp', {}, end));
  const { result } = open();
  await act(() => jest.advanceTimersByTimeAsync(0));
  await act(() => jest.advanceTimersByTimeAsync(61_000));
  expect(result.current.details?.access_level).toBe('Temp');
  getThermostatDetails.mockResolvedValue(details('View', {}));
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(result.current.details?.access_level).toBe('View');
  jest.useRealTimers();
});

test('a datamap that cannot be read is a failure', async () => {
  getThermostatDetails.mockResolvedValue({ ...details('View', {}), datamap: '{' });
  const { result } = open();
  await waitFor(() => expect(result.current.failed).toBeDefined());
  expect(result.current.details).toBeUndefined();
});

test('an open thermostat that cannot be read says so, and is tried again until it can', async () => {
  jest.useFakeTimers();
  getThermostatDetails.mockResolvedValue(details('Full', { mode: 1 }));
  const { result } = open();
  await act(() => jest.advanceTimersByTimeAsync(0));
  getThermostatDetails.mockRejectedValue(new Error('lost'));
  await act(async () => pushes().onStatus());
  expect(result.current.failed).toBeDefined();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(result.current.failed).toBeDefined();
  getThermostatDetails.mockResolvedValue(details('View', { mode: 2 }));
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(result.current).toMatchObject({ failed: undefined, datamap: { mode: 2 } });
  jest.useRealTimers();
});
