import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ThermostatService } from '@/api/services';
import { ThermostatActionType } from '@/constants/thermostats';
import type { CameraAccess, CodeScannerProps } from '@/platform/codeScanner';
import { feedback } from '@/platform/feedback';
import { openPastSheets } from '@/platform/openSheets';
import { AddThermostatForm } from './AddThermostatForm';

let scan: (text: string) => void;
let mockAccess: CameraAccess;
jest.mock('@/platform/codeScanner', () => ({
  useCameraAccess: () => mockAccess,
  CodeScanner: ({ onRead }: CodeScannerProps) => {
    scan = onRead;
    return null;
  },
}));

const lite24 = { id: 'model-24v', name: 'Axo Lite 24V' };
const lite = { id: 'model-lite', name: 'Axo Lite Smart Thermostat' };
const information = { status: { id: 1, name: 'online', priority: 1 }, equipments: [] };
const listed = [1, 2, 3].map((n) => ({ certificate_id: `ABCDEF00000${n}`, serial_number: `T100${n}` }));

const addThermostat = jest.fn();
const goBack = jest.fn();
const getModels = jest.spyOn(ThermostatService, 'getThermostatModels');
const getInformation = jest.spyOn(ThermostatService, 'GetThermostatInformation');
const toast = jest.spyOn(feedback, 'toast').mockImplementation();
const alert = jest.spyOn(feedback, 'alert').mockImplementation();

const open = async () => {
  render(
    <AddThermostatForm
      thermostats={listed}
      actionType={ThermostatActionType.getThermostatInformation}
      addThermostat={addThermostat}
      goBack={goBack}
    />,
  );
  await act(async () => undefined);
};
const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
const value = (field: string) => screen.getByLabelText(field).props.value;
const press = async (text: string) => {
  // The header rests after a page has changed.
  await act(() => jest.advanceTimersByTimeAsync(400));
  await act(async () => fireEvent.press(screen.getByText(text)));
};
const enter = async (id: string, serial: string) => {
  type('Thermostat ID', id);
  type('Serial Number', serial);
  await press('Add');
  await act(() => jest.advanceTimersByTimeAsync(500));
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockAccess = 'granted';
  getModels.mockResolvedValue([lite24, lite]);
  getInformation.mockResolvedValue(information);
});
afterEach(() => jest.useRealTimers());

test('a new thermostat is handed over with the second model, what the cloud knows and its place', async () => {
  await open();
  await enter(' ABCDEF000004 ', 'T1004');
  expect(getInformation).toHaveBeenCalledWith('ABCDEF000004', 'T1004');
  const entry = { id: '', certificate_id: 'ABCDEF000004', serial_number: 'T1004' };
  expect(addThermostat).toHaveBeenCalledWith({ ...entry, selectedThermostatModel: lite }, information, 4);
});

test('what is missing is said beside each field until it is there', async () => {
  await open();
  await enter('empty', '');
  expect(screen.getByText('Thermostat ID is required.')).toBeOnTheScreen();
  expect(screen.getByText('Serial Number is required.')).toBeOnTheScreen();
  type('Thermostat ID', 'ABCDEF000004');
  expect(screen.queryByText('Thermostat ID is required.')).toBeNull();
  expect(screen.getByText('Serial Number is required.')).toBeOnTheScreen();
  expect(getInformation).not.toHaveBeenCalled();
});

test('a listed thermostat is refused without asking the cloud', async () => {
  await open();
  await enter('ABCDEF000002', 'other');
  expect(toast).toHaveBeenCalledWith('Thermostat with this ID already exists!', 'short');
  expect(getInformation).not.toHaveBeenCalled();
});

test.each([
  [
    'Thermostat already belongs to a system',
    { errors: [{ message: 'Thermostat already belongs to a system' }] },
  ],
  ['Failed to Add Thermostat', 'Failed to Fetch Thermostat Information'],
])('after the failure "%s" the form can be sent again as it is', async (message, failure) => {
  getInformation.mockRejectedValueOnce(failure);
  await open();
  await enter('ABCDEF000004', 'T1004');
  expect(toast).toHaveBeenCalledWith(message, 'short');
  await press('Add');
  expect(addThermostat).toHaveBeenCalledTimes(1);
});

test('an edited thermostat keeps its own model, and its host receives it whole', async () => {
  const update = jest.spyOn(ThermostatService, 'updateThermostat').mockRejectedValueOnce('no answer');
  const thermostat = {
    ...information,
    id: 'thermostat-1',
    name: 'Hall',
    temperature: 21,
    certificate_id: 'ABCDEF000001',
    serial_number: 'T1001',
    thermostat_model: { id: 'model-touch', name: 'Axo Touch Smart Thermostat' },
  };
  render(
    <AddThermostatForm
      selectedThermostat={thermostat}
      thermostats={listed}
      actionType={ThermostatActionType.update}
      addThermostat={addThermostat}
      goBack={goBack}
    />,
  );
  await act(async () => undefined);
  type('Serial Number', 'T2001');
  await press('Update');
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(toast).toHaveBeenCalledWith('Unable to Edit Thermostat Please contact Tovrel Admin', 'short');

  update.mockResolvedValueOnce({ ...thermostat, system_id: 'system-1' });
  await press('Update');
  const sent = { id: 'thermostat-1', certificate_id: 'ABCDEF000001', serial_number: 'T2001' };
  expect(update).toHaveBeenLastCalledWith({ ...sent, thermostat_model_id: 'model-touch' });
  expect(addThermostat).toHaveBeenCalledWith({
    ...sent,
    selectedThermostatModel: thermostat.thermostat_model,
  });
});

test('an answer that comes after the form was left adds nothing', async () => {
  let answer: (known: typeof information) => void = () => undefined;
  getInformation.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await open();
  await enter('ABCDEF000004', 'T1004');
  screen.unmount();
  await act(async () => answer(information));
  expect(addThermostat).not.toHaveBeenCalled();
});

test('models that did not load are asked for again, and a single one is left to the user', async () => {
  const failure = { errors: [{ message: 'Network request failed' }] };
  getModels.mockRejectedValueOnce(failure).mockRejectedValueOnce(failure).mockResolvedValue([lite]);
  await open();
  await enter('ABCDEF000004', 'T1004');
  expect(toast).toHaveBeenCalledWith('Network request failed', 'short');
  expect(screen.queryByText('Model is required.')).toBeNull();
  await press('Add');
  expect(screen.getByText('Model is required.')).toBeOnTheScreen();
  await act(async () => fireEvent.press(screen.getByRole('combobox')));
  await press(lite.name);
  await press('Add');
  expect(addThermostat.mock.lastCall[0].selectedThermostatModel).toEqual(lite);
});

test('a label fills both fields; another code is refused and the scanner goes on', async () => {
  await open();
  await press('Add');
  await press('Scan Label');
  for (const text of ['0123456789012', 'ID:ABCDEF000004:PN:AXL']) {
    // The code is still in view while the message is read.
    await act(async () => [scan(text), scan(text)]);
    expect(alert).toHaveBeenLastCalledWith(
      'Warning',
      'No valid segments found on QR code',
      expect.anything(),
    );
    alert.mock.lastCall?.[2]?.[0]?.onPress?.();
  }
  expect(alert).toHaveBeenCalledTimes(2);
  await act(async () => scan('ID: ABCDEF000004 :PN:AXL: T1004\n:extra'));
  expect([value('Thermostat ID'), value('Serial Number')]).toEqual(['ABCDEF000004', 'T1004']);
  expect(screen.queryByText('Thermostat ID is required.')).toBeNull();
  expect(screen.queryByText('Close')).toBeNull();
});

test('whoever keeps the camera from the app can type', async () => {
  mockAccess = 'refused';
  await open();
  await press('Scan Label');
  expect(screen.getByText('Please provide camera permission to scan the QR code.')).toBeOnTheScreen();
  await press('Type It Instead');
  expect(screen.queryByText('Type It Instead')).toBeNull();
  await enter('ABCDEF000004', 'T1004');
  expect(addThermostat).toHaveBeenCalledTimes(1);
});

test('a notice asks once before it takes the form away from its list of models', async () => {
  getModels.mockResolvedValue([lite24]);
  await open();
  type('Serial Number', 'T1');
  await act(async () => fireEvent.press(screen.getByRole('combobox')));
  expect(screen.getByText(lite24.name)).toBeOnTheScreen();
  act(() => openPastSheets(jest.fn()));
  expect(goBack).not.toHaveBeenCalled();
  alert.mock.lastCall?.[2]?.find(({ text }) => text === 'Leave')?.onPress?.();
  expect(goBack).toHaveBeenCalledTimes(1);
});
