import { initialState, layOver, type PartialDatamap } from '@/datamap';
import { SelectSettingsViewType } from '../items';
import { screenLines } from '../sectionLayout';
import { isOn, shownValue } from '../shownValue';
import { checkEmail, checkMessage, checkName, checkPhone, checkWebsite } from './dealerTexts';
import { R33Sections } from './r33';

const profile = (keys: PartialDatamap = {}) =>
  layOver(initialState, { equipmentCommunication: 2, ctSystemCapCool: true, ctSystemCapHeat: true, ...keys });

/** The screen as text: a line for each header and each row with its value. */
const screenOf = (datamap: ReturnType<typeof profile>, search?: string) =>
  screenLines(R33Sections, { datamap, place: {}, search }).map((line) => {
    if (line.kind !== 'item') return `# ${line.title}`;
    const { item } = line;
    const isSwitch = item.modalType === SelectSettingsViewType.Toggle;
    return `${item.title}: ${isSwitch ? isOn(item, datamap) : shownValue(item, datamap)}`;
  });

it('shows every setting of a heat pump with an aux heater', () => {
  const datamap = profile({
    AuxHeaterConnection: 1,
    AuxHeaterControl: 0,
    AuxHeaterHeatPumpLockoutEnable: 1,
    alertServiceDaysLimit: 91,
    humOffset: 5,
    dealerName: 'Northwind',
  });
  expect(screenOf(datamap)).toEqual([
    '# Personalization',
    'language: english',
    'device name: main room',
    'degree units: fahrenheit',
    '# Equipment Setup',
    'number of filters: 0',
    'aux heat source: true',
    'primary heat source: heat pump',
    '# Heat Pump Control',
    'heat pump lockout: 15°F',
    'aux heat lockout: ',
    'T on/T off: -3°F / 1°F',
    '# Calibration',
    'temperature calibration: 0°F',
    'humidity calibration: 5%',
    '# Preferences',
    'min/max setpoints: 50°F / 90°F',
    'deadband/overcool: 4°F - 0°F',
    '# Change Over Settings',
    'start timer diff: 1°F',
    'forced changeover diff: 1°F',
    'changeover timer: 15 min',
    '# Reminders',
    'standard filter: 1',
    'service reminder: 3 months',
    '# Dealer Information',
    'name: Northwind',
    'phone: ',
    'email: ',
    'website: ',
    'message: ',
    '# Thermostat Settings',
    'system mode: off',
    'use light bar: true',
    'use geofencing: true',
    'target humidity: 40% - 50%',
  ]);
});

it.each<[string, PartialDatamap, string[], string[]]>([
  [
    'without an aux heater',
    { AuxHeaterConnection: 0 },
    ['# Calibration'],
    ['primary heat source', '# Heat Pump Control', 'heat pump lockout'],
  ],
  [
    'with the heater on the second port',
    { AuxHeaterConnection: 2 },
    ['aux heat source: true'],
    ['primary heat source', '# Heat Pump Control'],
  ],
  [
    'with the aux heater first',
    { AuxHeaterConnection: 1, AuxHeaterControl: 1 },
    ['primary heat source: aux heat', 'setpoint differential: -2°F'],
    ['aux heat lockout'],
  ],
  [
    'that only cools',
    { AuxHeaterConnection: 1, ctSystemCapHeat: false },
    ['T on/T off'],
    ['heat pump lockout', 'setpoint differential', '# Change Over Settings'],
  ],
])('leaves out what a profile %s does not have', (_case, keys, shown, hidden) => {
  const screen = screenOf(profile(keys));
  const has = (text: string) => screen.some((line) => line.startsWith(text));
  expect(shown.filter((text) => !has(text))).toEqual([]);
  expect(hidden.filter(has)).toEqual([]);
});

it('finds rows by title or value, in the letters typed', () => {
  expect(screenOf(profile(), 'filter')).toEqual([
    '# Equipment Setup',
    'number of filters: 0',
    '# Preferences',
    '# Reminders',
    'standard filter: 1',
  ]);
  expect(screenOf(profile(), 'Filter')).toEqual([]);
});

const address = (length: number) => `${'a'.repeat(length - '@example.com'.length)}@example.com`;

it.each([
  [checkName, ' Northwind ', undefined],
  [checkName, '  ', 'Enter valid name'],
  [checkPhone, '+1 (713) 555-0001', undefined],
  [checkPhone, '7135550001', undefined],
  [checkPhone, '+1 (713) 555-000', 'Enter valid phone number'],
  [checkPhone, '', 'Enter valid phone number'],
  [checkEmail, address(64), undefined],
  [checkEmail, address(65), 'Email cannot exceed 64 characters'],
  [checkEmail, 'office@', 'Enter valid email'],
  [checkWebsite, 'https://northwind.example/contact', undefined],
  [checkWebsite, 'northwind', 'Enter a valid website url'],
  [checkWebsite, `northwind.example/${'a'.repeat(50)}`, 'Website cannot exceed 64 characters'],
  [checkMessage, 'a'.repeat(256), undefined],
  [checkMessage, ' ', 'Enter valid message'],
  [checkMessage, 'a'.repeat(257), 'Message cannot exceed 256 characters'],
])('%p takes or refuses %p', (check, text, fault) => {
  expect(check(text)).toBe(fault);
});
