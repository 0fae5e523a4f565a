import { flag, integer, text } from './definition';

/** The communicating air handler and the indoor coils. */
export const airHandler = {
  /**
   * Kind of indoor unit, a `UnitType` value: 4 air handler; 255 no air handler connected (the equipment list
   * skips 0 as well). Profile generation writes 4 with a model number for a chosen air handler.
   */
  ctAHUnitType: integer(255),
  /** Control software version, text padded with blanks to 15 characters. */
  ctAHControlSoftwareVersion: text(),
  /**
   * Model number, 15 characters padded with blanks; profile generation treats it as
   * `ctOutdoorModelNoCharacter1_15`.
   */
  ctAHModelNoCharacter1_15: text(),
  /** Serial number, 15 characters padded with blanks. */
  ctAHSerialNoCharacter1_15: text(),
  /** Size of the installed electric heat kit. */
  ctAHElectricHeatKitSize: integer(255),
  /** Power class of the electric heat kit. */
  ctAHElectricHeatKitWattage: integer(255),
  /** Whether a heater kit of another model family than MZLQN is installed. */
  ctAHnonMZLQNHeaterKitExists: flag(),
  /** MZLQN model of the installed heater kit. */
  ctAHMZLQNModelForHeaterKit: integer(0),
  /** Size of the indoor blower motor. */
  ctAHIndoorBlowerMotorSizeHP: integer(255),
  /** Blower on delay when heating starts. */
  ctAHHeatONDelay: integer(255),
  /** Blower off delay when heating ends. */
  ctAHHeatOFFDelay: integer(255),
  /** Airflow trim for electric heat ("electric heat airflow trim"), shown as a percentage. */
  ctAHElectricHeatTrim: integer(255),
  /** Humidification setting of the air handler. */
  ctAHHumidificationSetting: integer(255),
  /** Fan speed while humidifying, percent. */
  ctAHHumidificationFanSpeedPercent: integer(255),
  /** Setting of the accessory relay. */
  ctAHAccessorySetting: integer(255),
  /** State of the aux alarm input. */
  ctAHAUXAlarm: integer(255),
  /** Operating mode text that the unit reports, padded with blanks to 15 characters. */
  ctAHMode: text(),
  /** Critical fault code of the air handler; 0 and 255 none. */
  ctAHCriticalFault: integer(255),
  /** Minor fault code of the air handler; 0 and 255 none. */
  ctAHMinorFault: integer(255),
  /**
   * Heating demand requested from the air handler; a performance-chart series ("Air Handler Heat Requested
   * Demand").
   */
  ctAHHeatRequestedDemand: integer(255),
  /** Fan demand requested from the air handler. */
  ctAHFanRequestedDemand: integer(255),
  /** Humidification demand requested from the air handler. */
  ctAHHumidificationRequestedDemand: integer(255),
  /** Dehumidification demand requested from the air handler. */
  ctAHDehumidificationRequestedDemand: integer(255),
  /** Indoor airflow now; the airflow chart's series ("Air Handler Indoor Airflow"). */
  ctAHCurrentIndoorAirflow: integer(255),
  /** Heating demand that the air handler serves now. */
  ctAHHeatCurrentDemandStatus: integer(255),
  /** Fan demand that the air handler serves now. */
  ctAHFanCurrentDemandStatus: integer(255),
  /** Refrigerant of the indoor coil, text such as "R-410A". */
  ctAHRefrigerantType: text(),
  /** Superheat measured at the indoor coil. */
  ctAHSuperHeatValue: integer(255),
  /** Subcooling measured at the indoor coil. */
  ctAHSubCoolValue: integer(255),
  /** Run time of the indoor fan. */
  ctAHFanRuntime: integer(255),
  /** Liquid-line temperature at the indoor coil. */
  ctAHLiquidTemperature: integer(255),
  /** Suction temperature at the indoor coil. */
  ctAHSuctionTemperature: integer(255),
  /** Reading of the refrigerant pressure sensor. */
  ctAHPressureSensor: integer(255),
  /** Temperature at the liquid-gas sensor. */
  ctAHLiquidGasTemperature: integer(255),
  /**
   * Kind of coil unit, a `UnitType` value; 255 no coil connected (the equipment list skips 0 as well). The
   * equipment list shows a coil with the model "-".
   */
  ctCoilUnitType: integer(255),
  /** Control software version of the coil, text padded to 15 characters. */
  ctCoilControlSoftwareVersion: text(),
  /** Serial number of the coil, 15 characters padded with blanks. */
  ctCoilSerialNoCharacter1_15: text(),
  /** Critical fault code of the valve coil; 255 none. */
  ctEEVCoilCriticalFault: integer(255),
  /** Minor fault code of the valve coil; 255 none. */
  ctEEVCoilMinorFault: integer(255),
  /** Superheat at the valve coil. */
  ctEEVCoilSuperHeatValue: integer(32767),
  /** Subcooling at the valve coil. */
  ctEEVCoilSubCoolValue: integer(32767),
  /** Liquid-line temperature at the valve coil. */
  ctEEVCoilLiquidTemperature: integer(32767),
  /** Suction temperature at the valve coil. */
  ctEEVCoilSuctionTemperature: integer(32767),
  /** Reading of the valve coil's pressure sensor. */
  ctEEVCoilPressureSensor: integer(32767),
};
