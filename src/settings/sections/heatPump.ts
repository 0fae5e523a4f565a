import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { Datamap } from '@/datamap';
import { Equipment, Thermostat } from '@/datamap/accessors';
import { SelectSettingsViewType, inUnit, list, lists, readOnly, schedule, switchOf, toggle } from '../items';
import { group, section } from '../sectionLayout';

const { Outdoor } = Equipment;
const Editors = Routes.HalvernInstaller.SystemProfileSetup;
const { SystemProfileSettings: Texts, EquipmentName } = StringConstants;
const { Settings: Titles, SettingDisplayTitle } = StringConstants.TesmorInstaller;

const boostSwitch = switchOf(Outdoor.CoolingBoostMode);
const inQuietMode = (datamap: Datamap) => Outdoor.QuietMode.get(datamap) === true;

export const HeatPumpSection = section(
  'HeatPumpSection',
  ({ outdoorUnit }) => outdoorUnit ?? EquipmentName.Heat_Pump,
  [
    group('HeatPumpData', [
      list(Texts.HouseSize, Thermostat.HouseSize),
      schedule(Texts.QuietMode, Outdoor.QuietModeHours, {
        visible: Outdoor.QuietMode.supported,
        enabling: { label: 'use quiet mode', switch: Outdoor.QuietMode, offText: 'off' },
        route: Editors.QuietMode,
      }),
    ]),
    group(
      'CoolAirflowSettingsData',
      [
        lists(Texts.CoolAirflowTrim, {
          [Texts.AirflowTrimTitle1]: Outdoor.CoolAirflowTrimLow,
          [Texts.AirflowTrimTitle2]: Outdoor.CoolAirflowTrimInt,
          [Texts.AirflowTrimTitle3]: Outdoor.CoolAirflowTrimHigh,
        }),
        list(Texts.CoolProfile, Outdoor.CoolAirflowProfile),
        list(Texts.CoolAirflowOnDelay, Outdoor.CoolAirflowOnDelay),
        list(Texts.CoolAirflowOffDelay, Outdoor.CoolAirflowOffDelay),
      ],
      { title: Titles.CoolAirflow },
    ),
    group(
      'CoolCompressorSettingsData',
      [
        readOnly(Texts.MaxCompressorRPS, Outdoor.CoolMaxCompressorSpeed),
        list(Texts.MaxRPSOffset, Outdoor.CoolMaxCompressorSpeedOffset),
        list(Texts.CoolingBoostMode, Outdoor.CoolingBoostMode, {
          enabling: { label: Texts.CoolingBoostMode, switch: boostSwitch, offText: 'disabled' },
          route: Editors.CoolingBoostMode,
        }),
      ],
      { title: Titles.CoolCompressor },
    ),
    group(
      'DehumidificationSettingsData',
      [
        list(Texts.Profile, Outdoor.DehumidificationProfile),
        list(Texts.CirculationSelection, Outdoor.CirculationSelection),
      ],
      { title: Titles.Dehumidification },
    ),
    group(
      'HeatAirflowSettingsData',
      [
        lists(Texts.HeatAirflowTrim, {
          [Texts.AirflowTrimTitle1]: Outdoor.HeatAirflowTrimLow,
          [Texts.AirflowTrimTitle2]: Outdoor.HeatAirflowTrimInt,
          [Texts.AirflowTrimTitle3]: Outdoor.HeatAirflowTrimHigh,
        }),
        list(Texts.HeatAirflowOnDelay, Outdoor.HeatAirflowOnDelay),
        list(Texts.HeatAirflowOffDelay, Outdoor.HeatAirflowOffDelay),
      ],
      { title: Titles.HeatAirflow },
    ),
    group(
      'HeatCompressorSettingsData',
      [
        readOnly(Texts.MaxCompressorRPS, Outdoor.HeatMaxCompressorSpeed),
        list(Texts.MaxRPSOffset, Outdoor.HeatMaxCompressorSpeedOffset),
        toggle(Texts.HeatingBoostMode, Outdoor.HeatingBoostMode),
        toggle(Texts.PowerfulHeating, Outdoor.PowerfulHeating),
      ],
      { title: Titles.HeatCompressor },
    ),
    group(
      'DefrostSettingsData',
      [
        list(Texts.BackupDefrostHeat, Outdoor.BackupDefrostHeat, {
          modalType: SelectSettingsViewType.FlatListWithPicker,
        }),
        list(Texts.DefrostInterval, Outdoor.DefrostInterval),
        list(Texts.DefrostCompressorDelay, Outdoor.DefrostCompressorDelay),
      ],
      { title: Titles.Defrost },
    ),
    group(
      'EquipmentLockoutSettingsData',
      [
        list(Texts.SupplementalHeatLockout, Outdoor.AuxHeatLockout, {
          header: inUnit(Texts.AuxHeatLockoutFahrenheit, Texts.AuxHeatLockoutCelsius),
        }),
        list(Texts.BalancePointTitle, Outdoor.BalancePoint, {
          header: Texts.BalancePoint,
          enabling: {
            label: SettingDisplayTitle.PrioritizeEfficiency,
            switch: switchOf(Outdoor.BalancePoint),
          },
        }),
        list(Texts.HeatPumpLockout, Outdoor.HeatPumpLockout, {
          header: inUnit(Texts.HeatPumpLockoutFahrenheit, Texts.HeatPumpLockoutCelsius),
        }),
      ],
      {
        title: Titles.EquipmentLockouts,
        // A heat pump alone competes with another heat source.
        visible: ({ outdoorUnit }) => outdoorUnit !== EquipmentName.Air_Conditioner,
      },
    ),
  ],
);

/** The screens that two of the rows open. */
export const CoolingBoostModeSection = section('CoolingBoostMode', undefined, [
  group('CoolingBoostModeData', [
    toggle(Texts.CoolingBoostMode, boostSwitch),
    list('outdoor activation temperature', Outdoor.CoolingBoostMode, {
      visible: (datamap) => Outdoor.CoolingBoostMode.supported(datamap) && boostSwitch.get(datamap) === true,
    }),
  ]),
]);

export const QuietModeSection = section('QuietMode', undefined, [
  group('QuietModeData', [
    toggle('use quiet mode', Outdoor.QuietMode),
    schedule('quiet hours', Outdoor.QuietModeHours, {
      visible: (datamap) => Outdoor.QuietMode.supported(datamap) && inQuietMode(datamap),
    }),
    toggle('allow homeonwer changes', Outdoor.QuietModeHomeownerChanges, {
      visible: (datamap) => Outdoor.QuietModeHomeownerChanges.supported(datamap) && inQuietMode(datamap),
    }),
  ]),
]);
