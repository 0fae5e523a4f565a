import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Platform } from 'react-native';
import {
  CustomerService,
  EquipmentService,
  LocationService,
  SystemService,
  ThermostatService,
} from '@/api/services';
import { feedback } from '@/platform/feedback';
import { GraphqlFailure, graphqlClient, type GraphqlPush } from '@/platform/graphql';
import { AppStore } from '@/store';
import { AddSystemWizard } from './AddSystemWizard';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ navigate: mockNavigate }) }));
jest.mock('@/platform/places', () => ({
  places: { suggest: () => Promise.resolve([]), locate: () => Promise.resolve([]) },
}));
jest.mock('@/platform/feedback', () => ({ feedback: { alert: jest.fn(), toast: jest.fn() } }));

const texas = { id: 'tx', name: 'Texas', short_code: 'TX' };
const usa = { id: 'us', name: 'United States', short_code: 'US' };
const online = { id: 1, name: 'online', priority: 6 };
const home = {
  id: 'home',
  address_1: '1204 Heights Blvd',
  city: 'Houston',
  zip_code: '77008',
  home_sold: false,
};
const amelia = {
  id: 'amelia',
  locations: [home, { ...home, id: 'old', address_1: '5 Sold St', home_sold: true }],
};
const created = { id: 'system', name: 'Attic', customer_id: 'amelia', location_id: 'home' };

const address = { address_1: '8 Greenway Plaza', address_2: '', city: 'Houston', zip_code: '77046' };

const answers = <Service extends object>(service: Service, method: keyof Service, answer: unknown) =>
  jest.spyOn(service, method as never).mockResolvedValue(answer as never);
const create = jest.spyOn(SystemService, 'createSystem');
const onClose = jest.fn();

const open = async (customerId?: string) => {
  render(
    <Provider store={AppStore}>
      <AddSystemWizard customerId={customerId} onClose={onClose} />
    </Provider>,
  );
  await act(async () => {});
};
const tap = (text: string) =>
  act(async () => fireEvent.press(screen.getAllByText(text).at(-1) ?? screen.getByText(text)));
const press = async (text: string) => {
  await act(() => jest.advanceTimersByTimeAsync(400));
  await tap(text);
};
const type = (field: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(field), text));
const typeAddress = async () => {
  await type('Address line 1', address.address_1);
  await type('City', address.city);
  await type('Postal Code', address.zip_code);
  for (const [field, option] of [
    ['Select Country', 'United States'],
    ['Select State', 'Texas'],
  ] as const) {
    await act(async () => fireEvent.press(screen.getByLabelText(field)));
    await press(option);
  }
};
const passTime = () => act(async () => void jest.runAllTimers());

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  answers(CustomerService.prototype, 'getCustomer', amelia);
  answers(LocationService, 'getCountries', [usa]);
  answers(LocationService, 'getStates', [texas]);
  answers(LocationService, 'validateLocation', { data: { validateLocation: true } });
  answers(SystemService, 'createSystem', created);
});
afterEach(() => jest.useRealTimers());

test('a system at a home of the customer is created and opened', async () => {
  await open('amelia');
  expect(screen.queryByText('5 Sold St')).toBeNull();
  await press('Next');
  await passTime();
  expect(feedback.toast).toHaveBeenCalledWith(
    'Create a new location or select an existing location',
    'short',
  );
  await press(home.address_1);
  await press('Next');

  await type('System Name', '   ');
  await press('Next');
  expect(screen.getByText('System Name is required.')).toBeOnTheScreen();
  await type('System Name', ' Attic');
  await press('Next');
  await press('Next');

  create.mockRejectedValueOnce(new GraphqlFailure([{ message: 'actions_unique must be unique' }]));
  await press('Finalize System');
  expect(feedback.alert).toHaveBeenCalledWith('', 'System name already taken');
  expect(onClose).not.toHaveBeenCalled();

  await press('Finalize System');
  await passTime();
  expect(create).toHaveBeenLastCalledWith({
    customer_id: 'amelia',
    location_id: 'home',
    name: ' Attic',
    thermostats: [],
    equipments: [],
  });
  expect(onClose).toHaveBeenCalled();
  expect(mockNavigate).toHaveBeenCalledWith('SystemDetail', {
    currentSystem: 'system',
    customerId: 'amelia',
  });
  expect(AppStore.getState().system.data).toEqual(created);
});

test('a home that a colleague deletes is no longer on offer, nor chosen', async () => {
  let push: (message: GraphqlPush<unknown>) => void = () => {};
  jest.spyOn(graphqlClient, 'stream').mockReturnValue({
    subscribe: ({ next }) => {
      push = next;
      return { unsubscribe: () => {} };
    },
  });
  await open('amelia');
  await press(home.address_1);
  await act(async () => push({ value: { data: { onLocationDelete: { id: home.id } } } }));
  expect(screen.queryByText(home.address_1)).toBeNull();
  await press('Next');
  expect(screen.queryByLabelText('System Name')).toBeNull();
});

test('a created system counts as created when its customer cannot be read again', async () => {
  await open('amelia');
  await press(home.address_1);
  await press('Next');
  await type('System Name', 'Attic');
  await press('Next');
  await press('Next');
  jest.spyOn(CustomerService.prototype, 'getCustomer').mockRejectedValue(new Error('offline'));
  await press('Finalize System');
  await passTime();
  expect(feedback.toast).toHaveBeenCalledWith('System created successfully', 'short');
  expect(onClose).toHaveBeenCalled();
  expect(mockNavigate).not.toHaveBeenCalled();
});

test('the second tap of a double tap neither passes a step nor creates the system', async () => {
  await open('amelia');
  await press(home.address_1);
  await press('Next');
  await type('System Name', 'Attic');
  await press('Next');
  await tap('Next');
  expect(screen.getByText('Add Thermostat')).toBeOnTheScreen();
  await press('Next');
  await tap('Finalize System');
  answers(EquipmentService, 'getEquipmentModels', [
    { id: '1', prefix: 'KVHA36', name: 'Heat Pump', type: 'Outdoor' },
  ]);
  await press('Add Equipment');
  await act(async () => fireEvent.press(screen.getByRole('combobox')));
  await press('KVHA36');
  await type('Serial Number', 'E1');
  await press('Add');
  await tap('Finalize System');
  expect(create).not.toHaveBeenCalled();
  await press('Finalize System');
  expect(create).toHaveBeenCalledTimes(1);
});

test('a system whose creation was never answered is looked for, and not created twice', async () => {
  await open('amelia');
  await press(home.address_1);
  await press('Next');
  await type('System Name', 'Attic');
  await press('Next');
  await press('Next');
  create.mockRejectedValue(new GraphqlFailure([{ message: 'Network request failed' }]));
  const getCustomer = jest.spyOn(CustomerService.prototype, 'getCustomer');
  getCustomer.mockRejectedValue(new Error('offline'));
  await press('Finalize System');
  await press('Finalize System');
  expect(feedback.alert).toHaveBeenCalledTimes(2);

  const others = [{ ...created, id: 'other', thermostats: [{ certificate_id: 'AX-1' }] }];
  const systems = [...others, { ...created, thermostats: [] }];
  answers(CustomerService.prototype, 'getCustomer', { ...amelia, locations: [{ ...home, systems }] });
  await press('Finalize System');
  await passTime();
  expect(create).toHaveBeenCalledTimes(1);
  expect(mockNavigate).toHaveBeenCalledWith('SystemDetail', {
    currentSystem: 'system',
    customerId: 'amelia',
  });
});

test('a system that was created before its entries were changed gets its new name, and the rest is told', async () => {
  await open('amelia');
  await press(home.address_1);
  await press('Next');
  await type('System Name', 'Atic');
  await press('Next');
  await press('Next');
  create.mockRejectedValue(new GraphqlFailure([{ message: 'Network request failed' }]));
  jest.spyOn(CustomerService.prototype, 'getCustomer').mockRejectedValue(new Error('offline'));
  await press('Finalize System');

  const systems = [{ ...created, name: 'Atic', thermostats: [] }];
  answers(CustomerService.prototype, 'getCustomer', { ...amelia, locations: [{ ...home, systems }] });
  answers(EquipmentService, 'getEquipmentModels', [
    { id: '1', prefix: 'KVHA36', name: 'Heat Pump', type: 'Outdoor' },
  ]);
  answers(SystemService, 'updateSystem', created);
  await press('Add Equipment');
  await act(async () => fireEvent.press(screen.getByRole('combobox')));
  await press('KVHA36');
  await type('Serial Number', 'E1');
  await press('Add');
  await press('Back');
  await press('Back');
  await type('System Name', 'Attic');
  await press('Next');
  await press('Next');
  await press('Finalize System');
  await passTime();
  expect(create).toHaveBeenCalledTimes(1);
  expect(SystemService.updateSystem).toHaveBeenCalledWith('system', 'Attic');
  expect(AppStore.getState().system.data).toEqual(created);
  expect(feedback.alert).toHaveBeenLastCalledWith('', expect.stringContaining('before you changed'));
});

test('the back key asks before it ends a wizard that holds entries', async () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  await open('amelia');
  const pressBackKey = () => act(async () => fireEvent(screen.getByText('Add System'), 'requestClose'));
  await press('New Location');
  await type('City', 'Katy');
  await pressBackKey();
  expect(onClose).not.toHaveBeenCalled();
  await pressBackKey();
  expect(onClose).not.toHaveBeenCalled();
  const [, leave] = jest.mocked(feedback.alert).mock.lastCall?.[2] ?? [];
  leave?.onPress?.();
  expect(onClose).toHaveBeenCalled();
  platform.restore();
});

test('a new customer at a new address', async () => {
  await open();
  await press('New Customer');
  await type('First Name', 'Nora');
  await press('Next');
  expect(screen.getByText('Last Name is not valid')).toBeOnTheScreen();
  await type('Last Name', 'Fitzgerald');
  await type('Email', 'nora@example.com');
  await type('Phone Number', '7135550002');
  await press('Next');

  expect(screen.getByText('Customer has no location added to their account!')).toBeOnTheScreen();
  await press('New Location');
  await typeAddress();
  await press('Next');
  await type('System Name', 'Attic');
  await press('Next');
  await press('Next');
  await press('Finalize System');
  expect(create).toHaveBeenCalledWith(
    expect.objectContaining({
      customer: {
        first_name: 'Nora',
        last_name: 'Fitzgerald',
        email: 'nora@example.com',
        phone_number: '+1 (713) 555-0002',
      },
      location: { ...address, country_id: 'us', state_id: 'tx' },
    }),
  );
});

test('what was typed survives a refused address and every step back', async () => {
  await open('amelia');
  await press('New Location');
  await typeAddress();
  answers(LocationService, 'validateLocation', { data: { validateLocation: false } });
  await press('Next');
  await passTime();
  expect(feedback.toast).toHaveBeenCalledWith('Please enter a valid address.', 'short');
  await press('Back');
  await press('New Location');
  expect(screen.getByLabelText('Address line 1').props.value).toBe(address.address_1);

  answers(LocationService, 'validateLocation', { data: { validateLocation: true } });
  await press('Next');
  await type('System Name', 'Attic');
  await press('Back');
  expect(screen.getByRole('radio', { name: /8 Greenway Plaza/, checked: true })).toBeOnTheScreen();
  await press('Next');
  expect(LocationService.validateLocation).toHaveBeenCalledTimes(2);
  expect(screen.getByLabelText('System Name').props.value).toBe('Attic');

  await press('Back');
  await press('Cancel');
  expect(onClose).toHaveBeenCalled();
});

test('"Back" calls off a check that takes too long', async () => {
  let answer = (_answer: unknown) => {};
  await open('amelia');
  await press('New Location');
  await typeAddress();
  jest
    .spyOn(LocationService, 'validateLocation')
    .mockReturnValue(new Promise((resolve) => (answer = resolve)) as never);
  await press('Next');
  await press('Back');
  await act(async () => answer({ data: { validateLocation: true } }));
  expect(screen.getByLabelText('Address line 1').props.value).toBe(address.address_1);
});

test('a thermostat brings the equipment that it reports, and takes it away again', async () => {
  answers(ThermostatService, 'getThermostatModels', [usa, { id: 'lite', name: 'Axo Lite' }]);
  const find = jest.spyOn(ThermostatService, 'GetThermostatInformation');
  const addThermostat = async (id: string, model_number: string) => {
    const unit = { model_number, serial_number: 'E1', name: 'Heat Pump', type: 'Outdoor', status: online };
    find.mockResolvedValueOnce({ status: online, equipments: [unit] });
    await press('Add Thermostat');
    await type('Thermostat ID', id);
    await type('Serial Number', 'T1');
    await press('Add');
  };
  await open('amelia');
  await press(home.address_1);
  await press('Next');
  await type('System Name', 'Attic');
  await press('Next');
  await addThermostat('AX-1', 'FIRST');
  await addThermostat('AX-2', 'SECOND');
  await press('Next');
  expect(screen.getAllByText(/-Heat Pump/).map(({ props }) => props.children)).toEqual([
    'SECOND-Heat Pump',
    'FIRST-Heat Pump',
  ]);

  await press('Back');
  await act(async () =>
    screen
      .getAllByLabelText('Delete Axo Lite')
      .slice(0, 1)
      .forEach((each) => fireEvent.press(each)),
  );
  const [, remove] = jest.mocked(feedback.alert).mock.lastCall?.[2] ?? [];
  await act(async () => remove?.onPress?.());
  await press('Next');
  await press('Finalize System');
  expect(create).toHaveBeenCalledWith(
    expect.objectContaining({
      thermostats: [{ certificate_id: 'AX-2', serial_number: 'T1', thermostat_model_id: 'lite' }],
      equipments: [{ model_number: 'SECOND', type: 'Outdoor', name: 'Heat Pump', serial_number: 'E1' }],
    }),
  );
});
