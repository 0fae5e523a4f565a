/*
 * Tests adding a thermostat on three levels: the whole screen with presses and typing, the
 * useNewThermostat hook alone, and the plain readLabel function. A spy on the GraphQL client plays
 * the cloud, and its recorded calls show which requests were sent and in what order. The main
 * concern is repeated attempts: one's own lost addition must be recognised, while somebody else's
 * must not be taken for it.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { ADD_JOB_THERMOSTAT, LIST_JOB_TASKS } from '@/api/documents';
import { testFlow } from '@/flow/testing';
import { graphqlClient } from '@/platform/graphql';
import { GraphqlFailure } from '@/platform/graphql/failure';
import { BarCodeScanner } from './BarCodeScanner';
import { readLabel } from './readLabel';
import { useNewThermostat } from './useNewThermostat';

jest.mock('@/components/common/navigation/useBackAction');

const query = jest.spyOn(graphqlClient, 'query');
/**
 * The screen uses just these two members here; isFocused is true so that a success may lead back
 * at once.
 */
const navigation = { goBack: jest.fn(), isFocused: () => true };
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

it('adds a thermostat once, though the answer was lost and the button pressed again', async () => {
  const listed: object[] = [{ id: '1', certificate_id: 'QRX_1', serial_number: 'T1' }];
  // Any request other than the list stores the thermostat and then fails, as when the cloud has
  // done the work but its answer is lost.
  query.mockImplementation((async ({ document }: { document: string }) => {
    if (document === LIST_JOB_TASKS) return { data: { listJobTasks: listed } };
    listed.push({ id: '2', certificate_id: 'QRX_2' });
    throw new GraphqlFailure([{ message: 'Network request failed' }]);
  }) as never);
  render(<BarCodeScanner navigation={navigation as never} route={{} as never} />, testFlow());
  const type = (text: string) =>
    fireEvent.changeText(screen.getByLabelText('enter ID or serial number'), text);

  // Typed in small letters, t1 still matches the listed serial number T1, so this attempt ends in
  // an alert without an addition being sent.
  type('t1');
  await press('Add Thermostat');
  await press('OK');
  type('qrx_2');
  type('qrx-2');
  expect(screen.getByDisplayValue('QRX_2')).toBeOnTheScreen();
  const button = screen.getByText('Add Thermostat');
  // Both presses fall into one act, before the screen is drawn anew, so a disabled button could
  // not hold back the second.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(screen.getByText('Network Error')).toBeOnTheScreen();
  expect(navigation.goBack).not.toHaveBeenCalled();
  await press('OK');
  // This attempt finds QRX_2 in the list and takes it for the earlier one's success, hence one
  // addition in all and one step back.
  await press('Add Thermostat');

  const added = query.mock.calls.filter(([{ document }]) => (document as string) === ADD_JOB_THERMOSTAT);
  expect(added).toHaveLength(1);
  expect(added[0]?.[0]).toMatchObject({ variables: { input: { certificate_id: 'QRX_2' } } });
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

it('leaves a thermostat alone that somebody else has added after the own attempt was refused', async () => {
  let listed: object[] = [];
  // The spy is shared by the whole file; the calls of the test before would spoil the exact list
  // compared at the end.
  query.mockReset();
  query.mockImplementation((async ({ document }: { document: string }) => {
    if (document === LIST_JOB_TASKS) return { data: { listJobTasks: listed } };
    throw new GraphqlFailure([{ message: 'The thermostat is in use' }]);
  }) as never);
  const onAdded = jest.fn();
  const { result } = renderHook(() => useNewThermostat(onAdded), testFlow());
  act(() => result.current.type('QRX_1'));
  await act(() => result.current.add());
  // The same ID turns up only after a definite refusal, so it can't come from the first attempt.
  listed = [{ id: '1', certificate_id: 'QRX_1', is_zone_board: true }];
  await act(() => result.current.add());
  expect(result.current.alert?.title).toBe('Thermostat ID present');
  expect(onAdded).not.toHaveBeenCalled();
  // The second attempt stops after reading the list: there is no second addition.
  expect(query.mock.calls.map(([{ document }]) => document)).toEqual([
    LIST_JOB_TASKS,
    ADD_JOB_THERMOSTAT,
    LIST_JOB_TASKS,
  ]);
});

it('keeps the number of a label that was read without a network', async () => {
  query.mockRejectedValue(new GraphqlFailure([{ message: 'Network request failed' }]));
  const { result } = renderHook(() => useNewThermostat(jest.fn()), testFlow());
  await act(async () => result.current.takeLabel('PN: A1\nSN: B2'));
  expect(result.current).toMatchObject({ identifier: 'B2', alert: { title: 'Network Error' } });
});

// A serial number is taken from a label that also has a PN line; SN alone gives nothing. Text with
// a QRX_ identifier is handed on whole, spaces included.
it.each([
  ['PN: A1\nSN: B2\nID: C3', { serialNumber: 'B2' }],
  ['PN: A1\r\nSN:  B2', { serialNumber: 'B2' }],
  ['http://label/QRX_12 34', { identifier: 'http://label/QRX_12 34' }],
  ['SN: B2', undefined],
  ['', undefined],
])('reads the label %j', (text, reading) => {
  expect(readLabel(text)).toEqual(reading);
});
