import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { EquipmentService } from '@/api/services';
import { useAttempt } from '@/components/common/sending/useAttempt';
import { AppStore } from '@/store';
import { Equipments } from './Equipments';

const Section = () => <Equipments systemId="attic" equipments={[]} isLoading={false} {...useAttempt()} />;

test('a double tap adds one unit', async () => {
  const furnace = { id: '2', prefix: 'KFGB60', name: 'Furnace', type: 'Indoor' };
  jest.spyOn(EquipmentService, 'getEquipmentModels').mockResolvedValue([furnace]);
  const add = jest.spyOn(EquipmentService, 'addEquipments').mockReturnValue(new Promise(() => {}));
  render(
    <Provider store={AppStore}>
      <Section />
    </Provider>,
  );
  await act(async () => fireEvent.press(screen.getByText('Add Equipment')));
  await act(async () => fireEvent.press(screen.getByRole('combobox')));
  fireEvent.press(screen.getByText('KFGB60'));
  // The header rests after a page has changed.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  fireEvent.changeText(screen.getByLabelText('Serial Number'), 'F1001');
  const button = screen.getByText('Add');
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(add).toHaveBeenCalledTimes(1);
});
