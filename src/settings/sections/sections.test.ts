import { initialDatamap, initialState, layOver, type Datamap, type PartialDatamap } from '@/datamap';
import { SelectSettingsViewType, valuesOf, type EditingPlace } from '../items';
import { screenLines } from '../sectionLayout';
import { isOn, shownValue, valueText } from '../shownValue';
import { SettingsComponents, getHiddenSections, outdoorUnitOf, type EquipmentFamily } from '.';

interface Profile {
  datamap: Datamap;
  equipments: EquipmentFamily[];
}

const units = (indoor: string, outdoor: string): EquipmentFamily[] => [
  { type: 'Indoor', name: indoor },
  { type: 'Outdoor', name: outdoor },
];

const heatPumpKeys: PartialDatamap = {
  ctSystemCapCompressorHeat: true,
  ctOutdoorUnitType: 6,
  ctOutdoorSizeofHouse: 2000,
  ctOutdoorQuietModeEnabled: 2,
  quietModeStartTime: 86,
  quietModeStopTime: 24,
  ctOutdoorHPTrimFactorLow: 5,
  ctOutdoorHPTrimFactorHigh: 5,
  ctOutdoorHPBlowerOnDelay: 1,
  ctOutdoorHPBlowerOffDelay: 3,
  ctOutdoorHeatMaxRPS: 900,
  ctOutdoorHeatMaxRPSOffset: 5,
  ctOutdoorHeatBoostModeEnable: 1,
  ctPowerfulHeatingEnable: 1,
  ctOutdoorDefrostHeat: 5,
  ctOutdoorDefrostInterval: 90,
  ctOutdoorCompressorDelay: 30,
};

const furnaceKeys: PartialDatamap = {
  ctSystemCapGasHeat: true,
  ctAHUnitType: 255,
  ctIFCUnitType: 2,
  ctIFCModelNoCharacter1_15: 'GM9C96         ',
  ctIFCAUXAlarm: 0,
  ctIFCGasHeatTrimFactorPercent: 5,
  ctIFCHeatAirflowProfile: 3,
  ctIFCGasHeatOnDelay: 30,
  ctIFCGasHeatOffDelay: 90,
  ctModIFCHumidificationMode: 1,
  ctIFCHumidityFanSpeed: 100,
};

const profiles = {
  'heat pump with air handler': {
    datamap: layOver(initialDatamap, {
      ...heatPumpKeys,
      statModel: 'AXOPLUS',
      AuxHeaterConnection: 2,
      AuxHeaterTonToffEnable: true,
      AuxHeaterLockoutEnable: true,
      AuxHeaterIndoorFanEnable: 1,
      ctHumidifierConnection: 1,
      fanCirculate: 2,
    }),
    equipments: units('Air Handler', 'Heat Pump'),
  },
  'furnace with a wired air conditioner': {
    datamap: layOver(initialState, { ...furnaceKeys, ctIFC24ACExists: 1, ctOutdoorUnitType: 255 }),
    equipments: units('Furnace', 'Air Conditioner'),
  },
  'dual fuel in Celsius': {
    datamap: layOver(initialDatamap, {
      ...heatPumpKeys,
      ...furnaceKeys,
      units: 1,
      AuxHeaterConnection: 1,
      AuxHeaterControl: true,
    }),
    equipments: units('Furnace', 'Heat Pump'),
  },
  'secondary zone': {
    datamap: layOver(initialDatamap, {
      ...heatPumpKeys,
      ctZoneBoardExists: 1,
      ctZone1orOther: true,
      ctDehumidifierConnection: 1,
    }),
    equipments: units('Air Handler', 'Heat Pump'),
  },
} satisfies Record<string, Profile>;

function shown({ datamap, equipments }: Profile, search?: string) {
  const place: EditingPlace = { outdoorUnit: outdoorUnitOf(equipments) };
  const sections = SettingsComponents(getHiddenSections(datamap, equipments));
  return screenLines(sections, { datamap, place, search });
}

const { Toggle, Select } = SelectSettingsViewType;

function asText(profile: Profile, search?: string): string {
  const lines = shown(profile, search).map((line) => {
    if (line.kind !== 'item') return line.kind === 'section' ? `\n# ${line.title}` : `## ${line.title}`;
    const { item } = line;
    const on = isOn(item, profile.datamap);
    if (item.modalType === Select) return `(${on ? '*' : ' '}) ${item.title}`;
    if (item.modalType === Toggle) return `[${on ? 'x' : ' '}] ${item.title}`;
    return `${item.title}: ${shownValue(item, profile.datamap)}`.trimEnd();
  });
  return lines.join('\n');
}

const sectionTexts = (profile: Profile) => asText(profile).split('\n\n');

it('shows the settings of a heat pump with an air handler', () => {
  expect(asText(profiles['heat pump with air handler'])).toMatchInlineSnapshot(`
"device name: main room

# Display
language: english
degree units: fahrenheit
[ ] use large font
[x] use light bar
screen saver: off

# Date & Time
time zone: Aleutian
[ ] use 24-hour format

# Temperature
min/max setpoints: 50°F/90°F
deadband: 4°F

# Humidity
target humidity: 40%/55%
[x] disable humidification
overcool to dehumidify: 0°F

# Circulate Air
( ) off
( ) always on
(*) on a schedule
speed: low
schedule: 12:00 PM-6:00 PM
duration: 5 minutes

# Heat Pump
house size: 2000 sq ft
quiet mode: 9:30 PM-6:00 AM
## COOL AIRFLOW SETTINGS
cool airflow trim: 15%, 15%, 5%
cool profile: profile B
cool airflow on delay: 10 sec
cool airflow off delay: 30 sec
## COOL COMPRESSOR SETTINGS
max compressor RPS: 74 RPS
max RPS offset: -10 RPS
cooling boost mode: 100°F
## DEHUMIDIFICATION
profile: off
circulation selection: whole house
## HEAT AIRFLOW SETTINGS
heat airflow trim: 0%/0%
heat airflow on delay: 0 sec
heat airflow off delay: 60 sec
## HEAT COMPRESSOR SETTINGS
max compressor RPS: 90 RPS
max RPS offset: 0 RPS
[ ] heating boost mode
[x] powerful heating
## DEFROST SETTINGS
backup defrost heat: 40°F
defrost interval: 90 min
defrost compressor delay: 30 sec
## EQUIPMENT LOCKOUTS
supplemental heat lockout: 50°F
heat pump lockout: 15°F

# Air Handler
## HEATER KIT
size: 5 kW
electric heat airflow trim: 5%
## HUM/AUX RELAY
(*) humidifier
( ) enable with blower
( ) none
humidification mode: with heating only

# Aux Heat Source
connection: aux 2
primary heat source: heat pump
heat pump lockout: 15°F
aux heat lockout: 50°F
[x] use T on / T off
T on  /  T off: -3°F/1°F
[x] indoor unit fan enabled
fan speed: high
fan on delay: 3 min
fan off delay: 1 min

# Humidifier
connection: aux 1
control: independent of heating
fan speed: 100%
number of pads: 0

# Dehumidifier
connection: not connected

# Filtration
media filters: 1
electronic filters: 0
HEPA filters: 0

# Disinfection
UV bulbs: 0

# Sensors
[ ] air quality sensor

# Zoning
[ ] DIZ zone board

# Reminders
humidifier pad: off
media filter: off
service reminder: off"
`);
});

it('shows those of the other equipment where they differ', () => {
  const common = sectionTexts(profiles['heat pump with air handler']);
  const different = ({ datamap, equipments }: Profile) =>
    sectionTexts({ datamap, equipments })
      .filter((text) => !common.includes(text))
      .join('\n\n');
  expect(different(profiles['furnace with a wired air conditioner'])).toMatchInlineSnapshot(`
"# Date & Time
time zone: Pacific
[ ] use 24-hour format

# Humidity
target humidity: 40%/50%
overcool to dehumidify: 0°F

# Circulate Air
(*) off
( ) always on
( ) on a schedule

# Furnace
aux alarm: off
gas heat airflow trim: 0%
heat CFM taps: medium
gas heat airflow on delay: 30 sec
gas heat airflow off delay: 90 sec
humidification mode: with heating only
humidification fan speed: 50%

# 24VAC Condenser
[x] connected
cool CFM:
cool airflow trim:
cool airflow profile:
cool airflow on delay:
cool airflow off delay:

# Aux Heat Source
[ ] connected

# Humidifier
[ ] connected

# Dehumidifier
[ ] connected

# Reminders
media filter: off
service reminder: off"
`);
  expect(different(profiles['dual fuel in Celsius'])).toMatchInlineSnapshot(`
"# Display
language: english
degree units: celsius
[ ] use large font
[x] use light bar
screen saver: off

# Temperature
min/max setpoints: 10°C/32°C
deadband: 2°C

# Humidity
target humidity: 40%/55%
[x] disable humidification
overcool to dehumidify: 0°C

# Circulate Air
(*) off
( ) always on
( ) on a schedule

# Heat Pump
house size: 2000 sq ft
quiet mode: 9:30 PM-6:00 AM
## COOL AIRFLOW SETTINGS
cool airflow trim: 15%, 15%, 5%
cool profile: profile B
cool airflow on delay: 10 sec
cool airflow off delay: 30 sec
## COOL COMPRESSOR SETTINGS
max compressor RPS: 74 RPS
max RPS offset: -10 RPS
cooling boost mode: 38°C
## DEHUMIDIFICATION
profile: off
circulation selection: whole house
## HEAT AIRFLOW SETTINGS
heat airflow trim: 0%/0%
heat airflow on delay: 0 sec
heat airflow off delay: 60 sec
## HEAT COMPRESSOR SETTINGS
max compressor RPS: 90 RPS
max RPS offset: 0 RPS
[ ] heating boost mode
[x] powerful heating
## DEFROST SETTINGS
backup defrost heat: 4.5°C
defrost interval: 90 min
defrost compressor delay: 30 sec
## EQUIPMENT LOCKOUTS
balance point: 10°C

# Furnace
aux alarm: off
gas heat airflow trim: 0%
heat CFM taps: medium
gas heat airflow on delay: 30 sec
gas heat airflow off delay: 90 sec
humidification mode: with heating only
humidification fan speed: 50%

# Aux Heat Source
[x] connected
primary heat source: aux heat
heat pump lockout: -10°C
setpoint differential: -1°C
T on  /  T off: -0.5°C/0.5°C
[ ] indoor unit fan enabled

# Humidifier
[ ] connected

# Dehumidifier
[ ] connected

# Reminders
media filter: off
service reminder: off"
`);
  expect(different(profiles['secondary zone'])).toMatchInlineSnapshot(`
"# Circulate Air
(*) off
( ) always on
( ) on a schedule

# Humidifier
[ ] connected

# Dehumidifier
[x] connected
control: independent of cooling
fan speed: 100%

# Zoning
[x] DIZ zone board
[ ] zone 1
[ ] heater kit installed

# Reminders
dehumidification filter: off
media filter: off
service reminder: off"
`);
});

it('leaves out the sections of units that are missing or that another thermostat controls', () => {
  const titles = Object.entries(profiles).map(([name, profile]) => {
    const sections = shown(profile).flatMap((line) => (line.kind === 'section' ? [line.title] : []));
    return [name, ...sections].join(', ');
  });
  expect(titles).toMatchInlineSnapshot(`
[
  "heat pump with air handler, Display, Date & Time, Temperature, Humidity, Circulate Air, Heat Pump, Air Handler, Aux Heat Source, Humidifier, Dehumidifier, Filtration, Disinfection, Sensors, Zoning, Reminders",
  "furnace with a wired air conditioner, Display, Date & Time, Temperature, Humidity, Circulate Air, Furnace, 24VAC Condenser, Aux Heat Source, Humidifier, Dehumidifier, Filtration, Disinfection, Sensors, Zoning, Reminders",
  "dual fuel in Celsius, Display, Date & Time, Temperature, Humidity, Circulate Air, Heat Pump, Furnace, Aux Heat Source, Humidifier, Dehumidifier, Filtration, Disinfection, Sensors, Zoning, Reminders",
  "secondary zone, Display, Date & Time, Temperature, Humidity, Circulate Air, Humidifier, Dehumidifier, Filtration, Disinfection, Sensors, Zoning, Reminders",
]
`);
});

it('has no lockouts for an air conditioner', () => {
  const { datamap } = profiles['heat pump with air handler'];
  const text = asText({ datamap, equipments: units('Air Handler', 'Air Conditioner') });
  expect(text).toContain('# Air Conditioner\n');
  expect(text).not.toContain('EQUIPMENT LOCKOUTS');
});

it.each([
  ['defrost interval', '# Heat Pump\n## DEFROST SETTINGS\ndefrost interval: 90 min'],
  ['Defrost interval', ''],
  // The rows of one setting are found together by what is chosen.
  ['a schedule', '# Circulate Air\n( ) off\n( ) always on\n(*) on a schedule'],
  // One of several values has to be named in full.
  ['40%', '# Humidity\ntarget humidity: 40%/55%'],
  ['40', '# Heat Pump\n## DEFROST SETTINGS\nbackup defrost heat: 40°F'],
])('finds by "%s" the rows that read so', (search, found) => {
  expect(asText(profiles['heat pump with air handler'], search).trim()).toBe(found);
});

it('locks a switch that cannot be used now', () => {
  const locked = (keys: PartialDatamap, place: EditingPlace = {}) => {
    const datamap = layOver(initialState, keys);
    return screenLines(SettingsComponents([]), { datamap, place }).flatMap((line) =>
      line.kind === 'item' && line.item.locked(datamap, place) ? [line.id] : [],
    );
  };
  expect(locked({})).toEqual([]);
  // The one port is taken.
  expect(locked({ ctHumidifierConnection: 1 })).toEqual([
    'AuxHeatSourceData/connected',
    'DehumidifierData/connected',
  ]);
  expect(locked({ ctZoneBoardExists: 1 }, { inCloudCommissioning: true })).toEqual([
    'ZoningData/DIZ zone board',
    'ZoningData/zone 1',
  ]);
});

it.each(Object.entries(profiles))(
  'shows every option of a %s as the current one once it is chosen',
  (_name, profile: Profile) => {
    const { datamap } = profile;
    const wrong = shown(profile).flatMap((line) => {
      if (line.kind !== 'item' || line.item.typed) return [];
      const { item } = line;
      return valuesOf(item, datamap).flatMap((value) => {
        const { options, disabled, set, format } = value.setting;
        return options(datamap)
          .filter((option) => !disabled?.(datamap, option))
          .map((option) => {
            const edited = layOver(datamap, set(datamap, option));
            return [item.id, value.title, format(edited, option), valueText(item, value, edited)] as const;
          })
          .filter(([, , chosen, current]) => chosen !== current);
      });
    });
    expect(wrong).toEqual([]);
  },
);
