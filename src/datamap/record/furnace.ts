import { flag, integer, text } from './definition';

/** The communicating furnace, with the cooling settings it keeps for a 24 V condenser. */
export const furnace = {
  /**
   * Kind of indoor unit, a `UnitType` value: 3 gas furnace; 255 no furnace connected (the equipment list
   * skips 0 as well). Profile generation writes 3 with a model number for a chosen furnace.
   */
  ctIFCUnitType: integer(255),
  /** Control software version, text padded to 15 characters. */
  ctIFCControlSoftwareVersion: text(),
  /**
   * Model number, 15 characters padded with blanks; profile generation treats it as
   * `ctOutdoorModelNoCharacter1_15`.
   */
  ctIFCModelNoCharacter1_15: text(),
  /** Serial number, 15 characters padded with blanks. */
  ctIFCSerialNoCharacter1_15: text(),
  /** Number of gas heating stages; 15 marks a modulating furnace. */
  ctIFCNoofGasHeatStages: integer(255),
  /** Size of the furnace. */
  ctIFCFurnaceSize: integer(255),
  /** Size of the blower motor. */
  ctIFCBlowerMotorSizeHP: integer(255),
  /** Whether a non-communicating 24 V condenser is wired to the furnace. */
  ctIFC24ACExists: integer(0),
  /** Cooling airflow for the 24 V condenser. */
  ctIFCCoolCFMNonCT: integer(255),
  /** Cooling airflow trim for the 24 V condenser. */
  ctIFCCoolAirflowTrimNonCT: integer(255),
  /** Cooling airflow profile for the 24 V condenser. */
  ctIFCCoolAirflowProfileNonCT: integer(255),
  /** Blower on delay when cooling starts with the 24 V condenser. */
  ctIFCCoolOnDelayNonCT: integer(255),
  /** Blower off delay when cooling ends with the 24 V condenser. */
  ctIFCCoolOffDelayNonCT: integer(255),
  /** Gas heating airflow profile. */
  ctIFCHeatAirflowProfile: integer(255),
  /** Blower on delay when gas heating starts. */
  ctIFCGasHeatOnDelay: integer(255),
  /** Blower off delay when gas heating ends. */
  ctIFCGasHeatOffDelay: integer(255),
  /** Gas heating airflow trim, percent. */
  ctIFCGasHeatTrimFactorPercent: integer(255),
  /** Humidification mode of the furnace ("humidification mode"). */
  ctModIFCHumidificationMode: integer(1),
  /** Fan speed while humidifying ("humidification fan speed"), shown as a percentage. */
  ctIFCHumidityFanSpeed: integer(255),
  /** Humidification setting of the furnace. */
  ctIFCHumiditySetting: integer(255),
  /** State of the furnace's aux alarm input. */
  ctIFCAUXAlarm: integer(255),
  /** Operating mode text that the furnace reports, padded to 15 characters. */
  ctIFCOperatingHeatCoolMode: text(),
  /** Critical fault code of the furnace; 0 and 255 none. */
  ctIFCCriticalFault: integer(255),
  /** Minor fault code of the furnace; 0 and 255 none. */
  ctIFCMinorFault: integer(255),
  /** Fan demand requested from the furnace, percent. */
  ctIFCFanRequestedDemandPercent: integer(255),
  /**
   * Heating demand requested from the furnace, percent; a performance-chart series ("Furnace Heat Requested
   * Demand").
   */
  ctIFCHeatRequestedDemandPercent: integer(255),
  /**
   * Cooling demand requested from the furnace, percent; a performance-chart series ("Furnace Cool Requested
   * Demand").
   */
  ctIFCCoolRequestedDemandPercent: integer(255),
  /**
   * Humidification demand requested from the furnace, percent; a performance-chart series ("Furnace
   * Humidification Requested Demand").
   */
  ctIFCHumRequestedDemandPercent: integer(255),
  /** Dehumidification demand requested from the furnace, percent. */
  ctIFCDehumRequestedDemandPercent: integer(255),
  /** Indoor blower airflow now; a performance-chart series ("Furnace Indoor Airflow"). */
  ctIFCIndoorBlowerAirflow: integer(65535),
  /** Heating that the furnace delivers now. */
  ctIFCCurrentHeatActualStatus: integer(255),
  /** Cooling that the furnace serves now. */
  ctIFCCurrentCoolActualStatus: integer(255),
  /** Fan operation that the furnace delivers now. */
  ctIFCCurrentFanActualStatus: integer(255),
  /** Return air temperature. */
  ctIFCReturnAirTemperature: integer(32767),
  /** Supply air temperature. */
  ctIFCSupplyAirTemperature: integer(32767),
  /** Temperature at the control board. */
  ctIFCBoardAirTemperature: integer(32767),
  /** Flame status of the burner. */
  ctIFCFlameStatus: integer(255),
  /** Whether the furnace is locked out above the balance point of a dual-fuel system. */
  ctDualFuelFurnaceLockoutEnable: flag(),
};
