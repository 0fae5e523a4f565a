import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { EquipmentService } from '@/api/services';
import { feedback } from '@/platform/feedback';
import { AddEquipments } from './AddEquipments';
import type { FormPayload, WizardEquipment } from './types';

const unit = (id: string, status: string, certificate_id?: string): WizardEquipment => ({
  id,
  model_number: `KVH${id}`,
  name: 'Heat Pump',
  type: 'Outdoor',
  serial_number: `S${id}`,
  status: { id: 1, name: status, priority: 1 },
  certificate_id,
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

let payload: FormPayload;
const Step = ({ equipments }: { equipments: WizardEquipment[] }) => {
  const [state, setState] = useState<FormPayload>({ name: '', thermostats: [], equipments });
  payload = state;
  return (
    <AddEquipments
      payload={state}
      change={(fields) => setState((before) => ({ ...before, ...fields }))}
      bindCheck={() => undefined}
      isFormOpen={false}
      openForm={() => undefined}
    />
  );
};
const deleteButtons = () => screen.queryAllByLabelText(/^Delete /);
const alert = jest.spyOn(feedback, 'alert').mockImplementation();

test('equipment that a thermostat sees stays; the rest can be deleted, each by itself', async () => {
  render(<Step equipments={[unit('1', 'online', 'A'), unit('2', 'offline', 'A'), unit('3', 'offline')]} />);
  expect(deleteButtons()).toHaveLength(2);
  const [second] = deleteButtons();
  if (second) await act(async () => fireEvent.press(second));
  expect(payload.equipments).toHaveLength(3);
  const [, remove] = alert.mock.lastCall?.[2] ?? [];
  await act(async () => remove?.onPress?.());
  expect(payload.equipments.map(({ id }) => id)).toEqual(['1', '3']);
});

test('equipment added by hand stands last and counts as offline', async () => {
  const model = { id: '9', prefix: 'KFGB60', name: 'Furnace', type: 'Indoor' };
  jest.spyOn(EquipmentService, 'getEquipmentModels').mockResolvedValue([model]);
  render(<Step equipments={[]} />);
  expect(screen.getByText(/None Selected/)).toBeOnTheScreen();
  await act(async () => fireEvent.press(screen.getByText('Add Equipment')));
  await act(async () => fireEvent.press(screen.getByRole('combobox')));
  fireEvent.press(screen.getByText('KFGB60'));
  await act(() => jest.advanceTimersByTimeAsync(400));
  fireEvent.changeText(screen.getByLabelText('Serial Number'), 'F1001');
  await act(async () => fireEvent.press(screen.getByText('Add')));
  expect(screen.queryByLabelText('Serial Number')).toBeNull();
  expect(screen.getByText('KFGB60-Furnace')).toBeOnTheScreen();
  expect(payload.equipments).toEqual([
    expect.objectContaining({ serial_number: 'F1001', status: { id: 2, name: 'offline', priority: 2 } }),
  ]);
});
