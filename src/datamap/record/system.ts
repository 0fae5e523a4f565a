import { flag, integer, looseFlag } from './definition';

/** The communicating equipment as a whole: capabilities, demands and tests. */
export const system = {
  /**
   * The system can cool. Editing an R33 profile sets it true for an air-conditioner or heat-pump outdoor
   * unit, false otherwise. With both this and `ctSystemCapHeat`, and equipment that is not CT, the heat/cool
   * changeover settings apply.
   */
  ctSystemCapCool: flag(),
  /**
   * The system can heat. Editing an R33 profile sets it true only for a heat-pump outdoor unit. With
   * equipment that is not CT it decides whether the aux-heat settings and the heat-pump lockout apply.
   */
  ctSystemCapHeat: flag(),
  /** The system has emergency heat. */
  ctSystemCapEmergencyHeat: flag(),
  /**
   * The system heats with a compressor (heat pump). With CT equipment it decides whether the heat-pump
   * lockout applies; together with `ctSystemCapGasHeat` it marks a dual-fuel system.
   */
  ctSystemCapCompressorHeat: flag(),
  /** The system heats with gas. */
  ctSystemCapGasHeat: flag(),
  /** The system heats electrically. */
  ctSystemCapElectricHeat: flag(),
  /** The system can humidify. */
  ctSystemCapHumidification: flag(),
  /** The system can dehumidify. */
  ctSystemCapDehumidification: flag(),
  /** The system can ventilate. */
  ctSystemCapVentilation: flag(),
  /** Raw demand of the control algorithm. */
  ctControlAlgorithmRawDemand: integer(0),
  /** Cooling demand. */
  ctControlAlgorithmCoolDemand: integer(0),
  /** Heating demand. */
  ctControlAlgorithmHeatDemand: integer(0),
  /** Aux heat demand. */
  ctControlAlgorithmAuxHeatDemand: integer(0),
  /** Backup heat demand. */
  ctControlAlgorithmBackupHeatDemand: integer(0),
  /** Fan demand. */
  ctControlAlgorithmFanDemand: integer(0),
  /** Humidification demand. */
  ctControlAlgorithmHumDemand: integer(0),
  /** Dehumidification demand. */
  ctControlAlgorithmDehumDemand: integer(0),
  /** Overcool (dehumidifying) demand. */
  ctControlAlgorithmOvercoolDemand: integer(0),
  /**
   * Control algorithm ("enable tight setpoint control"): truthy tight control, which keeps the temperature
   * closer to the setpoints; falsy cruise control. Only R32 equipment lets it be changed; other equipment
   * always runs tight control.
   */
  ctTightTempControlEnable: looseFlag(0),
  /** Cooling test. */
  ctSysTestCool: integer(255),
  /** Fan test. */
  ctSysTestFan: integer(255),
  /** Heat-pump heating test. */
  ctSysTestHeatPumpHeat: integer(255),
  /** Gas heating test. */
  ctSysTestGasHeat: integer(255),
  /** Electric heating test. */
  ctSysTestElectricHeat: integer(255),
  /** Aux heater test. */
  ctSysTestAuxHeater: integer(255),
  /** Humidifier test. */
  ctSysTestHumidifier: integer(255),
  /** Dehumidifier test. */
  ctSysTestDehumidifier: integer(255),
  /** Ventilator test. */
  ctSysTestVentilator: integer(255),
};
