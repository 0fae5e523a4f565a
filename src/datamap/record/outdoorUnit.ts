import { integer, text } from './definition';

/** The communicating outdoor unit, its inverter and its power use. */
export const outdoorUnit = {
  /**
   * Kind of outdoor unit, a `UnitType` value: 5 air conditioner, 6 heat pump; 255 no outdoor unit connected.
   * The equipment list skips 0 as well, and names any listed unit other than 5 a heat pump; profile
   * generation writes 5 or 6 with a model number for a chosen outdoor unit.
   */
  ctOutdoorUnitType: integer(255),
  /** Control software version, text padded with blanks to 15 characters. */
  ctOutdoorControlSoftwareVersion: text(),
  /** Inverter software version, text. */
  ctOutdoorInverterSoftwareVersion: text(),
  /** Version of the unit's communication module. */
  ctOutdoorCtumVersion: integer(65535),
  /**
   * Model number, 15 characters padded with blanks. The equipment list shows it trimmed; profile generation
   * writes a model number for a chosen outdoor unit, and a profile generated for a thermostat keeps the
   * thermostat's own value.
   */
  ctOutdoorModelNoCharacter1_15: text(),
  /** Serial number, 15 characters padded with blanks. */
  ctOutdoorSerialNoCharacter1_15: text(),
  /** Number of heating stages. */
  ctOutdoorNoofHeatStages: integer(255),
  /** Number of cooling stages; 15 marks an inverter (variable-speed) unit. */
  ctOutdoorNoofCoolStages: integer(255),
  /** Whether the unit can dehumidify. */
  ctOutdoorDehumidificationCapable: integer(255),
  /** Nominal capacity of the unit. */
  ctOutdoorTonnage: integer(255),
  /** Cooling airflow trim at high speed (the "high speed trim" setting). */
  ctOutdoorCoolTrimFactorHigh: integer(255),
  /** Cooling airflow trim at intermediate speed ("intermediate speed trim"). */
  ctOutdoorCoolTrimFactorInt: integer(255),
  /** Cooling airflow trim at low speed ("low speed trim"). */
  ctOutdoorCoolTrimFactorLow: integer(255),
  /** Cooling airflow profile (the "cool profile" setting). */
  ctOutdoorCoolAirflowProfiles: integer(255),
  /** Blower on delay when cooling starts ("cool airflow on delay"). */
  ctOutdoorCoolBlowerOnDelay: integer(255),
  /** Blower off delay when cooling ends ("cool airflow off delay"). */
  ctOutdoorCoolBlowerOffDelay: integer(255),
  /** Dehumidification profile of the unit (the "profile" setting of the dehumidification group). */
  ctOutdoorDehumidificationEnable: integer(255),
  /** Maximum compressor speed when cooling, revolutions per second, shown read-only ("max compressor RPS"). */
  ctOutdoorCoolMaxRPS: integer(65535),
  /** Offset to the maximum cooling compressor speed ("max RPS offset"). */
  ctOutdoorCoolMaxRPSOffset: integer(255),
  /** Maximum compressor speed when heating, shown read-only. */
  ctOutdoorHeatMaxRPS: integer(65535),
  /** Offset to the maximum heating compressor speed. */
  ctOutdoorHeatMaxRPSOffset: integer(255),
  /** Heating airflow trim at high speed. */
  ctOutdoorHPTrimFactorHigh: integer(255),
  /** Heating airflow trim at intermediate speed. */
  ctOutdoorHPTrimFactorInt: integer(255),
  /** Heating airflow trim at low speed. */
  ctOutdoorHPTrimFactorLow: integer(255),
  /** Blower on delay when heating starts ("heat airflow on delay"). */
  ctOutdoorHPBlowerOnDelay: integer(255),
  /** Blower off delay when heating ends ("heat airflow off delay"). */
  ctOutdoorHPBlowerOffDelay: integer(255),
  /** Maximum current setting of the unit. */
  ctOutdoorSetMaxCurrent: integer(255),
  /** Vertical rise between the outdoor and indoor units (line-set height). */
  ctOutdoorVerticalRise: integer(255),
  /** House size setting ("house size"). */
  ctOutdoorSizeofHouse: integer(65535),
  /** Defrost interval ("defrost interval"). */
  ctOutdoorDefrostInterval: integer(255),
  /** Compressor delay at defrost ("defrost compressor delay"). */
  ctOutdoorCompressorDelay: integer(255),
  /** Backup heat during defrost ("backup defrost heat"). */
  ctOutdoorDefrostHeat: integer(255),
  /** Cooling boost mode ("cooling boost mode"). */
  ctOutdoorBoostModeEnable: integer(255),
  /** Outdoor temperature at which cooling boost starts ("outdoor activation temperature"). */
  ctOutdoorBoostTemperature: integer(255),
  /** Heating boost mode ("heating boost mode"). */
  ctOutdoorHeatBoostModeEnable: integer(255),
  /** Operating mode text that the unit reports, padded with blanks to 15 characters. */
  ctOutdoorMode: text(),
  /** Operating mode code of the unit. */
  ctOutdoorOperationMode: integer(255),
  /** Critical fault code of the unit; 0 and 255 none. */
  ctOutdoorCriticalFault: integer(255),
  /** Minor fault code of the unit; 0 and 255 none. */
  ctOutdoorMinorFault: integer(255),
  /** Heating demand requested from the unit; a performance-chart series ("Outdoor Heat Requested Demand"). */
  ctOutdoorHeatRequestedDemand: integer(255),
  /** Cooling demand requested from the unit; a performance-chart series ("Outdoor Cool Requested Demand"). */
  ctOutdoorCoolRequestedDemand: integer(255),
  /** Fan demand requested from the unit, percent. */
  ctOutdoorFanRequestedDemandPercentage: integer(255),
  /**
   * Dehumidification demand requested from the unit; a performance-chart series ("Outdoor Dehumidification
   * Requested Demand").
   */
  ctOutdoorDeHumidificationRequestedDemand: integer(255),
  /** Indoor airflow that the unit requests. */
  ctOutdoorRequestedIndoorAirflow: integer(65535),
  /** Compressor run time. */
  ctOutdoorCompressorRunTime: integer(4294967295),
  /** Compressor reduction mode. */
  ctOutdoorCompressorReductionMode: integer(255),
  /** Compressor frequency, percent of maximum. */
  ctOutdoorFrequencyInPercent: integer(255),
  /** Outdoor fan speed, revolutions per minute. */
  ctOutdoorFanRPM: integer(65535),
  /** Outdoor air temperature measured by the unit. */
  ctOutdoorAirTemperature: integer(32767),
  /** Outdoor coil temperature. */
  ctOutdoorCoilTemperature: integer(32767),
  /** Liquid-line temperature. */
  ctOutdoorLiquidTemperature: integer(32767),
  /** Compressor discharge temperature. */
  ctOutdoorDischargeTemperature: integer(32767),
  /** Defrost sensor temperature. */
  ctOutdoorDefrostSensorTemperature: integer(32767),
  /** Suction pressure. */
  ctOutdoorSuctionPressure: integer(32767),
  /** Suction temperature. */
  ctOutdoorSuctionTemperature: integer(32767),
  /** Opening of the outdoor electronic expansion valve. */
  ctOutdoorEEVOpening: integer(255),
  /** State of the unit's system verification test. */
  ctOutdoorSystemVerificationTest: integer(255),
  /** State of the unit's refrigerant charge mode. */
  ctOutdoorChargeMode: integer(255),
  /** State of the pump-down operation. */
  ctOutdoorPumpDown: integer(255),
  /** State of a forced defrost. */
  ctOutdoorForceDefrost: integer(255),
  /** Rated power when cooling. */
  ctCoolingRatedPower: integer(65535),
  /** Rated power when heating. */
  ctHeatingRatedPower: integer(65535),
  /** Power drawn by the outdoor unit now. */
  ctOutdoorPower: integer(65535),
  /** Power drawn by the indoor unit now. */
  ctIndoorPower: integer(65535),
  /** Rated airflow of the indoor unit. */
  ctIndoorRatedCFM: integer(255),
  /** Compressor speed now, revolutions per second. */
  ctCurrentCompressorRPS: integer(65535),
  /** Compressor current. */
  ctCompressorCurrent: integer(65535),
  /** Target compressor speed. */
  ctTargetCompressorspeed: integer(255),
  /** Target outdoor fan speed. */
  ctTargetODFanRPM: integer(255),
  /** Inverter current. */
  ctInverterCurrent: integer(255),
  /** Inverter heat-sink temperature. */
  ctInverterFinTemp: integer(255),
  /** Outdoor fan motor current. */
  ctODFanMotorCurrent: integer(255),
  /** Operation request sent to the compressor. */
  ctOperationRequestToCompressor: integer(255),
  /** Operation request sent to the outdoor fan motor. */
  ctOperationRequestToODFanMotor: integer(255),
  /** State of the reversing valve. */
  ctReversingValve: integer(255),
  /** State of the crankcase heater. */
  ctCrankCaseHeaterOnOff: integer(255),
  /** State of the drain-pan heater. */
  ctDrainPanHeaterOnOff: integer(255),
  /** State of compressor preheating. */
  ctPreHeatOnOff: integer(255),
  /** Compressor preheating output. */
  ctPreHeatOutput: integer(255),
  /** State of the indoor coil's freeze protection. */
  ctIDCoilFreezeProtection: integer(255),
  /** Retry code of the unit. */
  ctRetryCode: integer(255),
  /** Upper limit of the rated power, percent. */
  ctRatedPowerUpperLimit: integer(100),
  /** Whether the rated-power upper limit is in force. */
  ctRatedPowerUpperLimitEnable: integer(0),
  /** Whether the unit supports a rated-power upper limit. */
  ctRatedPowerUpperLimitSupported: integer(0),
  /** Cooling capacity range of QAV equipment. */
  ctQAVQcoolingCapacityRange: integer(255),
};
