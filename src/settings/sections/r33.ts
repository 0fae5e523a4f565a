/** The settings of a profile for ductless equipment. */
import { StringConstants } from '@/constants/strings';
import type { Datamap, DatamapKey } from '@/datamap';
import { Editor, Equipment, Thermostat, type Setting } from '@/datamap/accessors';
import { inUnit, list, pairOfLists, switchOf, text, toggle, type SettingLine } from '../items';
import { group, section, type SettingsSection } from '../sectionLayout';
import { deviceName } from './deviceName';
import {
  LONGEST_MESSAGE,
  checkEmail,
  checkMessage,
  checkName,
  checkPhone,
  checkWebsite,
} from './dealerTexts';

const { ProfileSettings: Texts, SetupThermostat } = StringConstants.Tools;
const { TonToffFooter, TonToffFooterCelsius, deadbandOvercoolFooter } = SetupThermostat.SystemProfile;
const { AuxHeat, Changeover } = Editor;
const { DealerInfo, SetpointsHumidity } = Thermostat;

/** A heater on another port does not work together with the heat pump. */
const worksWithHeatPump = ({ AuxHeaterConnection }: Datamap) => AuxHeaterConnection === 1;

const besideHeatPump = (line: SettingLine): SettingLine => ({
  ...line,
  visible: (datamap, place) => worksWithHeatPump(datamap) && line.visible(datamap, place),
});

type LockoutTexts = Record<'heading' | 'enable' | 'caption' | 'distance', string>;

const lockout = (title: string, setting: Setting<unknown>, texts: LockoutTexts) =>
  list(title, setting, {
    displayTitle: texts.heading,
    enabling: { label: texts.enable, switch: switchOf(setting), offText: '' },
    header: `${texts.caption}:`,
    footer: inUnit(
      `${Texts.MustBeAtLeast} 10°F ${texts.distance}`,
      `${Texts.MustBeAtLeast} 5°C ${texts.distance}`,
    ),
  });

export const R33Sections: readonly SettingsSection[] = [
  section('Personalization', 'Personalization', [
    group('PersonalizationData', [
      list('language', Thermostat.Language, { displayTitle: 'Language' }),
      deviceName(Editor.DeviceNamePreset, 'Device Name'),
      list('degree units', Thermostat.TemperatureUnit, { displayTitle: 'Degree Units' }),
    ]),
  ]),
  section('EquipmentSetup', 'Equipment Setup', [
    group('EquipmentSetupData', [
      list('number of filters', Equipment.AirFilterElectronic, { displayTitle: 'No of filters' }),
      // A press says which accessory is in the way; a locked switch would not.
      toggle('aux heat source', AuxHeat.Connected, { locked: () => false }),
      besideHeatPump(
        list('primary heat source', AuxHeat.AuxHeatFirst, { displayTitle: 'Primary heat source' }),
      ),
    ]),
    group(
      'EquipmentHeatPumpControlData',
      [
        lockout('heat pump lockout', AuxHeat.HeatPumpLockout, {
          heading: Texts.HPLockout,
          enable: Texts.EnableHPLockout,
          caption: Texts.HPLockBelowTemp,
          distance: Texts.BelowAuxHeatLockout,
        }),
        lockout('aux heat lockout', AuxHeat.AuxHeatLockout, {
          heading: Texts.AuxHeatLockout,
          enable: Texts.EnableAuxHeatLockout,
          caption: Texts.AXLockoutBelow,
          distance: Texts.AboveHeatPumpLockout,
        }),
        list('setpoint differential', AuxHeat.SetpointDifferential, {
          displayTitle: 'Setpoint Differential',
        }),
        pairOfLists(
          'T on/T off',
          {
            'Turn on temperature differential:': AuxHeat.TemperatureOn,
            'Turn off temperature differential:': AuxHeat.TemperatureOff,
          },
          {
            displayTitle: 'T on / T off',
            delimiter: ' / ',
            footer: inUnit(TonToffFooter, TonToffFooterCelsius),
          },
        ),
      ].map(besideHeatPump),
      { title: 'Heat Pump Control' },
    ),
    group(
      'EquipmentCalibrationData',
      [
        list('temperature calibration', Thermostat.TemperatureOffset, {
          displayTitle: 'Temperature calibration',
        }),
        list('humidity calibration', Thermostat.HumidityOffset, { displayTitle: 'Humidity calibration' }),
      ],
      { title: 'Calibration' },
    ),
  ]),
  section('Preferences', 'Preferences', [
    group('PreferencesData', [
      pairOfLists(
        'min/max setpoints',
        { 'Min setpoints': Editor.MinSetpoint, 'Max setpoints': Editor.MaxSetpoint },
        { displayTitle: 'Min / Max Setpoints', delimiter: ' / ' },
      ),
      pairOfLists(
        'deadband/overcool',
        {
          'Temperature setpoint deadband:': Thermostat.TemperatureDeadband,
          'Overcooling allowed to dehumidify:': Thermostat.OvercoolAmount,
        },
        {
          displayTitle: 'Deadband / Overcool',
          delimiter: ' - ',
          footer: inUnit(`${deadbandOvercoolFooter} 2°F`, `${deadbandOvercoolFooter} 1°C`),
        },
      ),
    ]),
    group(
      'PreferencesChangeoverData',
      [
        list('start timer diff', Changeover.StartTimerDifferential, { displayTitle: 'Start timer diff' }),
        list('forced changeover diff', Changeover.ForcedDifferential, {
          displayTitle: 'Forced changeover diff',
        }),
        list('changeover timer', Changeover.Timer, { displayTitle: 'Changeover timer' }),
      ],
      { title: 'Change Over Settings' },
    ),
    group(
      'PreferencesRemindersData',
      [
        list('standard filter', Equipment.AirFilterMedia, { displayTitle: 'Standard filter' }),
        list('service reminder', Editor.ServiceReminder, { displayTitle: 'Service reminder' }),
      ],
      { title: 'Reminders' },
    ),
    group(
      'PreferencesDealerInfoData',
      [
        text('name', DealerInfo.Name, { displayTitle: 'Name', check: checkName }),
        text('phone', DealerInfo.Phone, { displayTitle: 'Phone', check: checkPhone }),
        text('email', DealerInfo.Email, { displayTitle: 'Email', check: checkEmail }),
        text('website', DealerInfo.Website, { displayTitle: 'Website', check: checkWebsite }),
        text('message', DealerInfo.Message, {
          displayTitle: 'Message',
          charLength: LONGEST_MESSAGE,
          check: checkMessage,
        }),
      ],
      { title: 'Dealer Information' },
    ),
  ]),
  section('ThermostatSettings', 'Thermostat Settings', [
    group('ThermostatSettingsData', [
      list('system mode', Thermostat.Mode, { displayTitle: 'System mode' }),
      toggle('use light bar', Editor.LightBar),
      toggle('use geofencing', Thermostat.Geofencing),
      pairOfLists(
        'target humidity',
        {
          Humidification: SetpointsHumidity.Humidification,
          Dehumidification: SetpointsHumidity.Dehumidification,
        },
        { displayTitle: '', delimiter: ' - ' },
      ),
    ]),
  ]),
];

/** Count as soon as they are chosen, also in a list that is then left without saving. */
export const keysSavedAtOnce: ReadonlySet<string> = new Set<DatamapKey>([
  'tempSPMin',
  'tempSPMax',
  'AuxHeaterHeatPumpLockoutEnable',
  'AuxHeaterLockoutEnable',
]);
