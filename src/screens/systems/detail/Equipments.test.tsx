import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { EquipmentService } from '@/api/services';
import { useAttempt } from '@/components/common/sending/useAttempt';
import { ShowOptionsContext } from '@/components/common/sheets/useOptionSheet';
import { AppStore } from '@/store';
import type { EquipmentRecord } from '@/store/records';
import { Equipments } from './Equipments';

const furnace = { id: '2', prefix: 'KFGB60', name: 'Furnace', type: 'Indoor' };
const Section = ({ equipments = [] }: { equipments?: EquipmentRecord[] }) => (
  <Equipments systemId="attic" equipments={equipments} isLoading={false} {...useAttempt()} />
);
const open = (equipments?: EquipmentRecord[]) =>
  render(
    <Provider store={AppStore}>
      <ShowOptionsContext value={([first]) => first?.onPress()}>
        <Section equipments={equipments} />
      </ShowOptionsContext>
    </Provider>,
  );
/** The header rests after a page has changed. */
const rest = () => act(() => new Promise((resolve) => setTimeout(resolve, 500)));

beforeEach(() => jest.spyOn(EquipmentService, 'getEquipmentModels').mockResolvedValue([furnace]));

test('a double tap adds one unit', async () => {
  const add = jest.spyOn(EquipmentService, 'addEquipments').mockReturnValue(new Promise(() => {}));
  open();
  await act(async () => fireEvent.press(screen.getByText('Add Equipment')));
  await act(async () => fireEvent.press(screen.getByRole('combobox')));
  fireEvent.press(screen.getByText('KFGB60'));
  await rest();
  fireEvent.changeText(screen.getByLabelText('Serial Number'), 'F1001');
  const button = screen.getByText('Add');
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(add).toHaveBeenCalledTimes(1);
});

test('the serial number in the form is saved for a unit whose row does not show it', async () => {
  const unit = {
    id: 'unit',
    thermostat_id: null,
    model_number: 'KFGB60',
    name: 'Furnace',
    type: 'Indoor',
    serial_number: '----------',
    manual_serial_number: 'F1001',
    status: { id: 1, name: 'offline', priority: 1 },
  };
  const update = jest.spyOn(EquipmentService, 'updateEquipment').mockResolvedValue(unit as never);
  open([unit]);
  expect(screen.getByText('----------')).toBeOnTheScreen();
  await act(async () => fireEvent.press(screen.getByLabelText('More options: Furnace')));
  await rest();
  await act(async () => fireEvent.press(screen.getByText('Update')));
  expect(update).toHaveBeenCalledWith({
    id: 'unit',
    model_number: 'KFGB60',
    name: 'Furnace',
    type: 'Indoor',
    serial_number: 'F1001',
    manual_serial_number: 'F1001',
    system_id: 'attic',
  });
});
