import { initialState, layOver, type PartialDatamap } from '@/datamap';
import { equipmentSettingsReadySelector, parseEquipments } from './installedEquipment';

const datamap = (keys: PartialDatamap) => layOver(initialState, keys);

const furnace = (serial: string, model = 'FN80') =>
  datamap({
    ctIFCUnitType: 2,
    ctIFCModelNoCharacter1_15: model.padEnd(15),
    ctIFCSerialNoCharacter1_15: serial.padEnd(15),
  });

it('lists the units on the bus from the outside in', () => {
  const found = parseEquipments(
    datamap({
      ctOutdoorUnitType: 5,
      ctOutdoorModelNoCharacter1_15: 'AC14        ',
      ctOutdoorSerialNoCharacter1_15: '111',
      ctAHUnitType: 0,
      ctCoilUnitType: 9,
      ctCoilSerialNoCharacter1_15: '333',
    }),
  );
  expect(found).toEqual([
    { model_number: 'AC14', serial_number: '111', type: 'Outdoor', name: 'Air Conditioner' },
    { model_number: '-', serial_number: '333', type: 'Indoor', name: 'Coils' },
  ]);
  expect(parseEquipments(datamap({ ctOutdoorUnitType: 4 }))[0]?.name).toBe('Heat Pump');
  expect(parseEquipments(initialState)).toEqual([]);
});

it.each([
  ['a clean number', furnace('2107'), '2107'],
  ['one lost character', furnace('21\uFFFD7'), '21\uFFFD7'],
  ['lost characters', furnace('21\uFFFD\uFFFD'), '----------     '],
  ['a short run of noise', furnace('o?=o?='), '----------     '],
  ['a long run of noise', furnace('o?='.repeat(5)), undefined],
  ['question marks', furnace('21??'), undefined],
  ['question marks in the model', furnace('2107', 'FN??'), undefined],
])('takes a unit with %s for what can be read of it', (_case, record, serial) => {
  expect(parseEquipments(record)[0]?.serial_number).toBe(serial);
});

it.each([
  [{ equipmentSettingsReady: true }, true],
  [{ equipmentSettingsReady: false }, false],
  [{ equipmentSettingsReady: false, ctZoneBoardExists: 1 }, false],
  [{ equipmentSettingsReady: false, ctZoneBoardExists: 1, ctZone1orOther: true }, true],
  [{ equipmentSettingsReady: false, equipmentCommunication: 2 }, true],
])('waits for the equipment of the thermostat that reads it (%j)', (keys, ready) => {
  expect(equipmentSettingsReadySelector(datamap(keys))).toBe(ready);
});
