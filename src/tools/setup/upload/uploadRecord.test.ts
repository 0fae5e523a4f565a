import { initialDatamapState, type PartialDatamap } from '@/datamap';
import type { RootState } from '@/store';
import { uploadRecord, type InstalledEquipment } from './uploadRecord';

const equipment: InstalledEquipment = {
  equipmentType: { equipmentName: 'R33', id: 'r33', thermostatValue: 2 },
  outdoorFamilyName: 'KVHA',
  indoorFamilyName: 'KVWA',
  outdoorUnitSelectedModel: 'KVHA36',
  indoorSelectedUnit: 'wall-mount unit',
};
const dealer = {
  isUserInOrg: true,
  organization: { name: 'Northwind', email: 'office@northwind.example', phone_number: '5'.repeat(40) },
  organizationCommunicationInfo: { reply_email_address: 'service@northwind.example' },
} as RootState['organizationReducer'];

const sent = (changes: PartialDatamap, surroundings: Partial<Parameters<typeof uploadRecord>[1]> = {}) =>
  JSON.parse(
    JSON.stringify(
      uploadRecord({ ...initialDatamapState, ...changes }, { equipment, dealer, ...surroundings }),
    ),
  );

test('the thermostat is told of the chosen equipment and of nothing that is not a setting', () => {
  const record = sent({ R33IndoorUnitModelName: 'old', tempIndoor: 20 });
  expect(record).toMatchObject({
    R33OutdoorUnitModelName: 'KVHA36',
    R33IndoorUnitType: 0,
    R33SyncWithIndoorTemp: true,
    equipmentCommunication: 2,
  });
  expect(record).not.toHaveProperty('R33IndoorUnitModelName');
  expect(record).not.toHaveProperty('tempIndoor');
  const onFloor = { ...equipment, indoorSelectedUnit: 'floor-mount unit' };
  expect(sent({}, { equipment: onFloor })).toMatchObject({
    R33IndoorUnitType: 3,
    R33SyncWithIndoorTemp: false,
  });
});

test.each([
  ['Heat Pump', true, true, true, true],
  ['Heat Pump', false, true, false, true],
  ['Heat Pump', true, false, true, false],
  ['Air Conditioner', true, true, true, false],
  ['Furnace', true, true, false, false],
  [undefined, true, true, true, true],
])('with %p outside, cooling %p and heating %p become %p and %p', (outdoorUnit, cool, heat, cools, heats) => {
  const record = sent({ ctSystemCapCool: cool, ctSystemCapHeat: heat }, { outdoorUnit });
  expect(record).toMatchObject({ ctSystemCapCool: cools, ctSystemCapHeat: heats });
});

test('empty contacts become the dealer’s, and the serial numbers of other units go', () => {
  const own = {
    dealerName: '',
    dealerEmail: '',
    dealerWebsite: 'mine.example',
    R33OutdoorUnitSerialNumber: '7',
  };
  expect(sent(own)).toMatchObject({
    dealerName: 'Northwind',
    dealerEmail: 'service@northwind.example',
    dealerPhone: '5'.repeat(32),
    dealerWebsite: 'mine.example',
    R33IndoorUnitSerialNumber: '',
    R33OutdoorUnitSerialNumber: '',
  });
  expect(sent(own, { dealer: { ...dealer, isUserInOrg: false } }).dealerName).toBe('');
  expect(sent({ dealerName: undefined })).not.toHaveProperty('dealerName');

  const unknown = sent(own, { dealer: { ...dealer, organizationCommunicationInfo: undefined } });
  expect(unknown).not.toHaveProperty('dealerName');
  expect(unknown).not.toHaveProperty('dealerEmail');
  expect(unknown).toMatchObject({ dealerWebsite: 'mine.example' });
  const withoutCommunication = { ...dealer, organizationCommunicationInfo: null };
  expect(sent(own, { dealer: withoutCommunication }).dealerEmail).toBe('office@northwind.example');
});
