import { MathUtils } from '@/utils/math';
import { CommissionStatus as Commissioning, WifiStatus } from '../../enumerations';
import type { Datamap } from '../../record';
import { amount, choice, percent, reading, state, toggle, unit } from '../setting';
import { testState } from '../testState';

/** The codes by which thermostats name their brand. */
export enum BrandCode {
  Tovrel = 'TL',
}

export const BrandName = { getCode: ({ statBrand }: Datamap) => statBrand };

/** The thermostat's way to the cloud. */
export const AmbrixAndWifi = { ambrixConnected: ({ ambrixStatus }: Datamap) => ambrixStatus };

export const HouseSize = amount('ctOutdoorSizeofHouse', MathUtils.fill(1000, 6000, 500), unit(' sq ft'));

/** Until it is commissioned, the thermostat shows the installer's view. */
export const CommissionStatus = choice<Commissioning>('commissionStatus', [
  [Commissioning.Commissioning, 'commissioning'],
  [Commissioning.Commissioned, 'commissioned'],
  [Commissioning.Recommissioning, 'recommissioning'],
]);

export const Wifi = {
  Enabled: toggle('wifiEnabled'),
  Status: state<WifiStatus>('wifiLinkStatus', [
    [WifiStatus.Disconnected, 'disconnected'],
    [WifiStatus.Connecting, 'connecting'],
    [WifiStatus.Connected, 'connected'],
  ]),
  Signal: reading('wifiNetworkSignal', percent),
};

/** The equipment's tests, each supported where the system can run it. */
export const SystemTest = {
  Cool: testState('ctSysTestCool'),
  Fan: testState('ctSysTestFan'),
  HeatPumpHeat: testState('ctSysTestHeatPumpHeat'),
  GasHeat: testState('ctSysTestGasHeat'),
  ElectricHeat: testState('ctSysTestElectricHeat'),
  AuxHeater: testState('ctSysTestAuxHeater'),
  Humidifier: testState('ctSysTestHumidifier'),
  Dehumidifier: testState('ctSysTestDehumidifier'),
  Ventilator: testState('ctSysTestVentilator'),
};
