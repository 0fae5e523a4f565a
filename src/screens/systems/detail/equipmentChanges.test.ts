import { changesOfUnit } from './equipmentChanges';

const opened = {
  id: 'unit',
  model_number: 'KFGB60',
  name: 'Gas furnace',
  type: 'Indoor',
  serial_number: '----------',
  manual_serial_number: 'F1',
  thermostat_id: null,
  status: { id: 2, name: 'offline', priority: 2 },
};
const furnace = { model_number: 'KFGB60', name: 'Furnace', type: 'Indoor' };
const heatPump = { model_number: 'KVHA36', name: 'Heat Pump', type: 'Outdoor' };
const serial = (text: string) => ({ serial_number: text, manual_serial_number: text });

test.each([
  ['nothing', { ...furnace, ...serial('F1') }, undefined],
  ['the serial number', { ...furnace, ...serial('F2') }, serial('F2')],
  ['the model', { ...heatPump, ...serial('F1') }, heatPump],
  ['both', { ...heatPump, ...serial('F2') }, { ...heatPump, ...serial('F2') }],
])('a form that has changed %s sends no more than that', (_what, result, changes) => {
  expect(changesOfUnit(result, opened)).toEqual(changes);
});
