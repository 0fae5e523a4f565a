import { AppStore } from '@/store';
import type { EquipmentRecord, SystemRecord, ThermostatRecord } from '@/store/records';
import { EquipmentService, SystemService, ThermostatService } from '../services';
import { getUpdatedSystem, setSystem } from '../services/actions';
import { EquipmentsSubscriptions } from './equipment';
import { ThermostatsSubscriptions } from './thermostats';

const online = { id: 1, name: 'online', priority: 1 };
const critical = { id: 5, name: 'critical', priority: 7 };

const unit = (id: string, changes: Partial<EquipmentRecord> = {}): EquipmentRecord => ({
  id,
  name: 'Furnace',
  model_number: 'K36',
  serial_number: '1',
  manual_serial_number: null,
  thermostat_id: 't1',
  type: 'Indoor',
  status: online,
  ...changes,
});
const thermostat = (id: string, changes: Partial<ThermostatRecord> = {}): ThermostatRecord => ({
  id,
  name: 'Hall',
  temperature: 21,
  certificate_id: 'A1',
  serial_number: '1',
  status: online,
  thermostat_model: null,
  ...changes,
});
const system: SystemRecord = {
  id: 's',
  name: 'Upstairs',
  customer_id: 'c',
  status: online,
  thermostats: [thermostat('t1'), thermostat('t2')],
  equipments: [unit('e1', { manual_serial_number: 'M1' }), unit('e2')],
};

const equipment = new EquipmentsSubscriptions();
const thermostats = new ThermostatsSubscriptions();
const shown = () => AppStore.getState().system.data;
const getThermostatDetails = jest.spyOn(ThermostatService, 'getThermostatDetails');
const fetchEquipments = jest.spyOn(EquipmentService, 'fetchEquipments');
const getSystem = jest.spyOn(SystemService, 'getSystem');

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  AppStore.dispatch(setSystem(system));
});

test.each<[string, () => void, EquipmentRecord[]]>([
  [
    'new equipment comes last',
    () => equipment.updateEquipmentDetails(unit('e3'), 'create', 's'),
    [unit('e1', { manual_serial_number: 'M1' }), unit('e2'), unit('e3')],
  ],
  [
    'a change keeps what was not pushed',
    () =>
      equipment.updateEquipmentDetails(
        { ...unit('e1', { model_number: 'K48' }), manual_serial_number: undefined, status: critical },
        'update',
        's',
      ),
    [unit('e1', { model_number: 'K48', manual_serial_number: 'M1', status: critical }), unit('e2')],
  ],
  [
    'a status changes nothing else',
    () => equipment.updateEquipmentDetails({ id: 'e2', status: critical }, 'status', 's'),
    [unit('e1', { manual_serial_number: 'M1' }), unit('e2', { status: critical })],
  ],
  [
    'deleted equipment goes',
    () => equipment.updateEquipmentDetails({ id: 'e1' }, 'delete', 's'),
    [unit('e2')],
  ],
])('%s', (_case, push, expected) => {
  push();
  expect(shown()?.equipments).toEqual(expected);
});

test('what is pushed about another system changes nothing', async () => {
  equipment.updateEquipmentDetails({ id: 'e1' }, 'delete', 'other');
  await thermostats.updateThermostat({ id: 't1', status: critical }, 'other');
  expect(shown()).toBe(system);
});

test("a thermostat's status shows at once, then its temperature and its equipment's statuses", async () => {
  getThermostatDetails.mockResolvedValue({ datamap: '{"tempIndoor":"24.5"}' } as never);
  fetchEquipments.mockResolvedValue([unit('e1', { status: critical })] as never);
  const reading = thermostats.updateThermostat({ id: 't2', status: critical }, 's');
  expect(shown()?.thermostats?.[1]).toEqual(thermostat('t2', { status: critical }));
  await reading;
  expect(shown()?.thermostats).toEqual([
    thermostat('t1'),
    thermostat('t2', { status: critical, temperature: 24.5 }),
  ]);
  expect(shown()?.equipments?.map(({ status }) => status.name)).toEqual(['critical', 'online']);
});

test('a status that is pushed while the statuses are read is newer than their answer', async () => {
  getThermostatDetails.mockRejectedValue(new Error('offline'));
  const first = unit('e1', { manual_serial_number: 'M1' });
  fetchEquipments.mockImplementationOnce(async () => {
    equipment.updateEquipmentDetails({ id: 'e2', status: critical }, 'status', 's');
    return [first, unit('e2')] as never;
  });
  fetchEquipments.mockResolvedValueOnce([first, unit('e2', { status: critical })] as never);
  await thermostats.updateThermostat({ id: 't1', status: critical }, 's');
  expect(shown()?.equipments?.[1]?.status).toEqual(critical);
});

test('what is pushed while the devices are read after a change is newer than their answer', async () => {
  const pushed = [unit('e1', { model_number: 'K48' })];
  jest.spyOn(ThermostatService, 'getThermostats').mockResolvedValue([]);
  fetchEquipments.mockImplementationOnce(async () => {
    AppStore.dispatch(setSystem({ ...system, equipments: pushed }));
    return system.equipments as never;
  });
  fetchEquipments.mockResolvedValueOnce(pushed as never);
  await AppStore.dispatch(getUpdatedSystem());
  expect(shown()?.equipments).toEqual(pushed);
});

test('no unit takes the status of another that has its place in the answer', async () => {
  getThermostatDetails.mockRejectedValue(new Error('offline'));
  fetchEquipments.mockResolvedValue([
    unit('e3', { status: critical }),
    unit('e2', { status: critical }),
  ] as never);
  await thermostats.updateThermostat({ id: 't1', status: online }, 's');
  expect(shown()?.equipments?.map(({ status }) => status.name)).toEqual(['online', 'critical']);
});

test('a status stands though nothing more can be read', async () => {
  getThermostatDetails.mockRejectedValue(new Error('offline'));
  fetchEquipments.mockRejectedValue(new Error('offline'));
  await thermostats.updateThermostat({ id: 't1', status: critical }, 's');
  expect(shown()?.thermostats?.[0]).toEqual(thermostat('t1', { status: critical }));
});

test('a deleted thermostat takes its equipment along, and what was pushed meanwhile stays', async () => {
  const answer = { ...system, thermostats: [thermostat('t1')], equipments: [unit('e2')], showReports: true };
  getSystem
    .mockImplementationOnce(async () => {
      equipment.updateEquipmentDetails({ id: 'e2', status: critical }, 'status', 's');
      return answer as never;
    })
    .mockResolvedValue({ ...answer, equipments: [unit('e2', { status: critical })] } as never);
  await thermostats.deleteThermostat('t2', 's');
  expect(shown()).toMatchObject({
    showReports: true,
    thermostats: [{ id: 't1' }],
    equipments: [{ id: 'e2', status: critical }],
  });
  expect(shown()?.equipments).toHaveLength(1);
});
