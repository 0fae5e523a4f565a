import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { EquipmentService } from '@/api/services';
import type { CodeScannerProps } from '@/platform/codeScanner';
import { AddEquipmentForm } from './AddEquipmentForm';

let scan: (text: string) => void;
jest.mock('@/platform/codeScanner', () => ({
  useCameraAccess: () => 'granted',
  CodeScanner: ({ onRead }: CodeScannerProps) => {
    scan = onRead;
    return null;
  },
}));

const heatPump = { id: '1', prefix: 'KVHA36', name: 'Heat Pump', type: 'Outdoor' };
const furnace = { id: '2', prefix: 'KFGB60', name: 'Furnace', type: 'Indoor' };
const stored = {
  id: 'equipment-1',
  model_number: 'KFGB60',
  serial_number: '----------',
  manual_serial_number: 'F1001',
  name: 'Furnace',
  type: 'Indoor',
};
const online = { id: 1, name: 'online', priority: 1 };

const addEquipment = jest.fn();
const getModels = jest.spyOn(EquipmentService, 'getEquipmentModels');

const open = async (
  selectedEquipment: Parameters<typeof AddEquipmentForm>[0]['selectedEquipment'] = null,
) => {
  render(
    <AddEquipmentForm
      selectedEquipment={selectedEquipment}
      addEquipment={addEquipment}
      goBack={() => undefined}
    />,
  );
  await act(async () => undefined);
};
const press = async (text: string) => {
  // The header rests after a page has changed.
  await act(() => jest.advanceTimersByTimeAsync(400));
  await act(async () => fireEvent.press(screen.getByText(text)));
};
const openModels = () => act(async () => fireEvent.press(screen.getByRole('combobox')));
const serial = () => screen.getByLabelText('Serial Number');
const type = (text: string) => fireEvent.changeText(serial(), text);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  getModels.mockResolvedValue([heatPump, furnace]);
});
afterEach(() => jest.useRealTimers());

test.each([null, {}])(
  'new equipment asks for its model first, then for a valid serial number',
  async (none) => {
    await open(none);
    await press('Add');
    expect(screen.getByText('Model is required.')).toBeOnTheScreen();
    expect(screen.queryByText('Serial Number is required.')).toBeNull();

    await openModels();
    fireEvent.changeText(screen.getByRole('search'), 'pump ha3');
    expect(screen.queryByText('KFGB60')).toBeNull();
    await press('KVHA36');
    expect(screen.queryByText('Model is required.')).toBeNull();

    for (const [text, message] of [
      ['  ', 'Serial Number is required.'],
      ['H20 01', 'Invalid serial number.'],
      ['H-2001', 'Invalid serial number.'],
    ] as const) {
      type(text);
      await press('Add');
      expect(screen.getByText(message)).toBeOnTheScreen();
    }
    expect(addEquipment).not.toHaveBeenCalled();

    type(' H2001 ');
    await press('Add');
    expect(addEquipment).toHaveBeenCalledWith({
      model_number: 'KVHA36',
      type: 'Outdoor',
      name: 'Heat Pump',
      serial_number: 'H2001',
      manual_serial_number: 'H2001',
    });
  },
);

test('equipment that reports itself keeps its model, also one that the cloud does not list', async () => {
  await open({ ...stored, model_number: 'OLD9', status: online });
  expect(screen.getByRole('combobox')).toBeDisabled();
  expect(screen.getByText('OLD9')).toBeOnTheScreen();
  expect(serial().props.value).toBe('F1001');
  type('F1002');
  await press('Update');
  expect(addEquipment).toHaveBeenCalledWith({
    ...stored,
    model_number: 'OLD9',
    serial_number: 'F1002',
    manual_serial_number: 'F1002',
  });
});

test('models that did not load are asked for again', async () => {
  for (let attempt = 0; attempt < 3; attempt += 1) getModels.mockRejectedValueOnce('no answer');
  await open({ ...stored, status: { ...online, name: 'offline' } });
  await press('Update');
  expect(screen.getByText('Model is required.')).toBeOnTheScreen();
  await openModels();
  await press('Refresh');
  expect(screen.getByText('KVHA36')).toBeOnTheScreen();
  await press('Back');
  await press('Update');
  expect(addEquipment).toHaveBeenCalledWith(
    expect.objectContaining({ id: stored.id, model_number: 'KFGB60' }),
  );
});

test('a second press while the models are read again adds no second unit', async () => {
  getModels.mockRejectedValueOnce('no answer');
  await open({ ...stored, status: online });
  let answer = () => {};
  getModels.mockReturnValue(new Promise((resolve) => (answer = () => resolve([furnace]))));
  await press('Update');
  await press('Update');
  await act(async () => answer());
  expect(addEquipment).toHaveBeenCalledTimes(1);
});

test('a scanned code becomes the serial number', async () => {
  await open();
  await press('Scan Label');
  await act(async () => scan('H2001\n'));
  expect(serial().props.value).toBe('H2001');
});
