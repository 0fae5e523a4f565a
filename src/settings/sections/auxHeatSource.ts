import { StringConstants } from '@/constants/strings';
import { Equipment } from '@/datamap/accessors';
import { inUnit, list, lists, switchOf, toggle } from '../items';
import { group, section } from '../sectionLayout';
import { connectionRows, whileConnected } from './connection';

const { AuxHeatSource, portSwitch } = Equipment;
const { SystemProfileSettings: Texts } = StringConstants;
const { SettingDisplayTitle } = StringConstants.TesmorInstaller;

export const AuxHeatSourceSection = section(
  'AuxHeatSourceSection',
  'Aux Heat Source',
  [
    group('AuxHeatSourceData', [
      ...connectionRows(AuxHeatSource.ConnectionWithLockout, AuxHeatSource.supported),
      ...whileConnected(portSwitch(AuxHeatSource.Connection), [
        list('primary heat source', AuxHeatSource.PrimaryHeatSource),
        list('heat pump lockout', AuxHeatSource.HeatPumpLockout, {
          header: inUnit(
            Texts.AuxHeatSouceHeatPumpLockoutFahrenheit,
            Texts.AuxHeatSouceHeatPumpLockoutCelsius,
          ),
        }),
        list('aux heat lockout', AuxHeatSource.AuxHeatLockout, {
          header: inUnit(
            Texts.AuxHeatSourceAuxHeatLockoutFahrenheit,
            Texts.AuxHeatSourceAuxHeatLockoutCelsius,
          ),
          enabling: {
            label: SettingDisplayTitle.EnableAuxheatLockout,
            switch: switchOf(AuxHeatSource.AuxHeatLockout),
            offText: 'disabled',
          },
        }),
        list('setpoint differential', AuxHeatSource.SetpointDifferential, {
          header: Texts.SetpointDifferential,
          unset: '--',
        }),
        toggle('use T on / T off', AuxHeatSource.TemperatureOnOff),
        lists(
          'T on  /  T off',
          {
            'Turn on temperature differential': AuxHeatSource.TemperatureOn,
            'Turn off temperature differential': AuxHeatSource.TemperatureOff,
          },
          {
            header: Texts.TonToffOn,
            footer: inUnit(Texts.TonToffFooterFahrenheit, Texts.TonToffFooterCelsius),
          },
        ),
        toggle('indoor unit fan enabled', AuxHeatSource.FanEnabled),
        list('fan speed', AuxHeatSource.FanSpeed),
        list('fan on delay', AuxHeatSource.FanOnDelay),
        list('fan off delay', AuxHeatSource.FanOffDelay),
      ]),
    ]),
  ],
  { supported: AuxHeatSource.supported, keepsHeader: true },
);
