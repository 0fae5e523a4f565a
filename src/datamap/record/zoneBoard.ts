import { decimal, flag, integer, readOnly, text } from './definition';

/** The zone board and the zoning system as a whole. */
export const zoneBoard = {
  /** Model number reported by the zone board. */
  zoneBoardModel: text('', 15),
  /** MAC address reported by the zone board. */
  zoneBoardMACaddress: text('', 17),
  /** Serial number reported by the zone board. */
  zoneBoardSerialNum: text('', 15),
  /** Firmware version reported by the zone board. */
  zoneBoardFwVersion: text('', 8),
  /** Supply-air temperature reported by the zone board, degrees Celsius; 255 when there is none. */
  zoneBoardSupplyAirTemp: decimal(255, [-40, 60], 255),
  /** Return-air temperature reported by the zone board, degrees Celsius; 255 when there is none. */
  zoneBoardReturnAirTemp: decimal(255, [-40, 60], 255),
  /** Differential-pressure reading of the zone board; 32767 when there is none. */
  zoneBoardDiffPressure: integer(32767, [-1000, 10000], 32767),
  /** Zone board test mode on. */
  zoneBoardTestModeStatus: flag(),
  /** Zone board safety mode on. */
  zoneBoardSafetyModeStatus: flag(),
  /** The zone board has detected a leak. */
  zoneBoardLeakModeStatus: flag(),
  /** Bluetooth LE state of the zone board; its values are not assigned yet; 255 when there is none. */
  zoneBoardBLEstatus: integer(255, [0, 255]),
  /** Critical fault code raised by the zone board or the zoning control; 255 when there is none. */
  zoneBoardCriticalFault: integer(255, [0, 255]),
  /** Minor fault code raised by the zone board or the zoning control; 255 when there is none. */
  zoneBoardMinorFault: integer(255, [0, 255]),
  /**
   * Automatic damper detection: 0 not run yet, 1 start, 2 running, 3 complete; it starts only while the
   * dampers stand still.
   */
  zoneBoardDamperDetectStatus: integer(0, [0, 3]),
  /**
   * Scale applied to all damper positions, percent, so that the damper of the zone with the largest demand
   * opens fully and static pressure stays low; 255 when there is none.
   */
  zoneDamperScalingFactor: integer(255, [0, 255]),
  /** Automatic weighting of all zones: 0 not run yet, 1 run and complete, 2 running. */
  allZoneAutoWeightStatus: integer(0, [0, 2]),
  /**
   * Relief-zone strategy: bit 0 is set while relief is active, bits 1 to 6 mark zones 1 to 6 used for
   * relief; 0 when no relief zone is active.
   */
  reliefZonesActive: integer(0, [0, 255]),
  /**
   * Largest airflow that the air handler reports, cubic feet per minute, used to weigh the zones; 65535 when
   * there is none.
   */
  ctAHBlowerMotorMaxCFM: integer(65535, [0, 65535]),
  /**
   * Largest airflow that the furnace reports, cubic feet per minute, used to weigh the zones; 65535 when
   * there is none.
   */
  ctIFCBlowerMotorMaxCFM: integer(65535, [0, 65535]),
  /** Auxiliary zone output n (1 or 2) of the zone board on. */
  'zoneBoardAux{1-2}ZStatus': flag(),
  /** A single packet of a zone board firmware update (240 bytes of data), as text. */
  zoneBoardBulkDataPack: text('', 512),
  /** Number of the update packet being transferred; 65535 when there is none. */
  zoneBoardBulkDataPackNum: integer(65535, [0, 65535]),
  /**
   * Zone board firmware update: 0 idle, 1 in progress, 2 update found but not started, 3 completed; 255 when
   * there is none.
   */
  zoneBoardFwUpdateStatus: integer(255, [0, 255]),
  /** Time that a damper takes to travel, seconds, chosen from 5 to 60 in steps of 5. */
  zoneBoardDamperTravelTime: integer(35, [0, 60]),
  /**
   * The zoning control runs the system as one zone because it has lost the zone board, every other zone
   * thermostat and sensor, or the like.
   */
  singleZoneOperation: flag(),
  /**
   * Unit type reported by the zone board: 0 reserved, 1 Tovrel, 2 Quorral, 3 gas furnace, 4 air handler, 5
   * air conditioner, 6 heat pump, 7 electronic expansion valve, 8 humidifier, 9 dehumidifier, 10 ventilator,
   * 11 air cleaner, 12 zone controller, 18 unitary control, 22 zone interface (wired zone thermostat), 37
   * zone damper (zone board), 254 test equipment, 255 not available.
   */
  zoneBoardUnitType: integer(255, [0, 255]),
  /** Number of packets in a zone board firmware update, so that the update can be carried over ClimateTalk. */
  zoneBoardBulkDataTotalPackets: integer(0, [0, 65535]),
  /** Role of this thermostat: 1 primary zone thermostat, 2 wired zone thermostat (zone interface). */
  ctUnitControlType: integer(1, [1, 2]),
  /** Address of this thermostat on the ClimateTalk bus, given by the zoning control. */
  ctUnitNodeAddress: integer(0, [0, 255]),
  /**
   * Bit mask of the zone interfaces connected on the ClimateTalk bus: bit 0 zone interface 1 up to bit 4
   * zone interface 5 (1 connected).
   */
  ZoneIntConnected: readOnly(integer(0, [0, 255])),
  /**
   * Zone that the thermostat's screen shows now, 1 to 6, written by the user interface; 0 none (light bar
   * off). The light bar follows that zone's equipment status; zone 1 uses `equipmentStatus`.
   */
  CurrentViewedZone: integer(1, [0, 6]),
  /** Zoning on; off runs the system as a single zone. */
  zoningEnable: flag(),
  /** Zoning test, started and stopped by the user interface: 0 not run, 1 stopped, 2 running. */
  ZoningTestMode: integer(0, [0, 2]),
  /** Excess air in the system, in hundredths; 65535 when there is none. */
  ZoneTotalCurrentXair: integer(65535, [0, 65535]),
  /** Sum of the airflow of all calling zones, cubic feet per minute; 65535 when there is none. */
  ZoneTotalCallingAirflow: integer(65535, [0, 65535]),
  /**
   * Airflow of the system now, from the indoor unit's actual airflow and the requested demand; 65535 when
   * there is none.
   */
  ZoneCalculatedAirflow: integer(65535, [0, 65535]),
  /**
   * Indoor unit's actual airflow, taken from its status as requested by the outdoor unit; 65535 when there
   * is none.
   */
  ODUtoIDUcurrentAirflow: integer(65535, [0, 65535]),
  /** Fan demand requested by the outdoor unit, percent; 255 when there is none. */
  ODUtoIDURequestedFanDemand: readOnly(integer(255, [0, 200], 255)),
  /**
   * Whether the zone is in use: 0 disabled, 1 enabled. A damper auto-detect run overwrites 0 or 255 with its
   * result; when the value is 1 and the run finds no damper, the thermostat raises an error code.
   */
  Zone1Enable: integer(1, [0, 1], 255),
  'Zone{2-6}Enable': integer(255, [0, 1], 255),
  /** Result of the zone board's damper auto-detect: 0 no damper, 1 damper found. */
  'Zone{1-6}DamperAutoDetect': readOnly(integer(255, [0, 1], 255)),
  /** Damper opening in percent while the zoning test runs. */
  'Zone{1-6}TestOpenPercent': integer(0, [0, 100]),
  /**
   * Zone weight in percent used by the zoning control algorithm. Written together with `Zone{m}SelectedCFM`,
   * the weight being the selected airflow divided by the indoor unit's maximum airflow, whenever auto-weight
   * runs or the user sets a weight or an airflow; restorable from the last auto-weight result.
   */
  'Zone{1-6}Weight': integer(50, [0, 100]),
  /** Whether the zone votes: true its demand calls the equipment, false non-voting. */
  'Zone{1-6}Voting': flag(),
  /** Damper opening in percent that the zoning control algorithm requests for the zone, before scaling. */
  'Zone{1-6}DamperPosition': integer(255, [0, 100], 255),
  /**
   * The requested opening after scaling so that the zone with the largest demand opens fully, which keeps
   * the dampers' static pressure low. This is the value that the zone-board accessors show as the zone's
   * damper position.
   */
  'Zone{1-6}ScaledDamperPosition': integer(255, [0, 100], 255),
  /** Final opening sent to the zone board after adjusting for the whole system's excess air. */
  'Zone{1-6}AdjDamperPosition': integer(255, [0, 100], 255),
  /** The zone's maximum airflow found by the last auto-weight run, kept until the next run. */
  'Zone{1-6}AutoWeightCFM': readOnly(integer(65535, [0, 65535])),
  /**
   * The zone's latest measured maximum airflow. An auto-weight run copies it to `Zone{m}AutoWeightCFM` and
   * `Zone{m}SelectedCFM`; between runs it is measured from time to time, and the thermostat raises a minor
   * error when it lies far above (blocked duct) or below (leaking duct) `Zone{m}AutoWeightCFM`.
   */
  'Zone{1-6}MeasuredCFM': readOnly(integer(65535, [0, 65535])),
  /**
   * The zone's maximum airflow that the control algorithm uses: equal to `Zone{m}AutoWeightCFM` until the
   * user changes the zone's weight, else derived from the weight and the indoor unit's maximum airflow.
   */
  'Zone{1-6}SelectedCFM': readOnly(integer(65535, [0, 65535])),
  /** Instant of the last valid `Zone{m}MeasuredCFM`. */
  'Zone{1-6}LastMeasuredCFMtime': readOnly(integer(0, [0, 4294967295])),
  /** Zone 1 only: auto-weight state, 0 not run, 1 run and complete, 2 running. */
  Zone1AutoWeightStatus: readOnly(integer(0, [0, 2])),
  /**
   * Zone name, taken from a thermostat or sensor of the zone or entered by hand. For zones 2 to 6 the
   * thermostat names the zone by `Zone{n}deviceName` and `Zone{n}deviceNameCustom` and does not read this
   * key.
   */
  Zone1Name: text('Zone1', 32),
  Zone2Name: text('Zone2', 32),
  Zone3Name: text('Zone3', 32),
  Zone4Name: text('Zone4', 32),
  Zone5Name: text('Zone5', 32),
  Zone6Name: text('Zone6', 32),
  /**
   * Whether a wired temperature sensor is installed on the zone board for this zone (set by the installer).
   */
  'Zone{1-6}WiredSensorEnable': flag(),
  /** Raw temperature of the zone's wired sensor, degrees Celsius. */
  'Zone{1-6}WiredSensorTemp': decimal(255, [-40, 60], 255),
  /** Calibration offset of the zone's wired sensor, degrees Celsius. */
  'Zone{1-6}WiredSensorTempCal': decimal(0, [-10, 10]),
  /** The wired sensor's temperature with the calibration applied, degrees Celsius. */
  'Zone{1-6}WiredSensorCalcTemp': readOnly(decimal(255, [-40, 60], 255)),
  /** Whether a zone board is present on the CT bus: 0 no, 1 yes. */
  ctZoneBoardExists: integer(0, [0, 1]),
  /**
   * On a zone board: false this thermostat controls zone 1 (the primary), true another zone. A thermostat
   * without a zone board, or with `ctZone1orOther` false, counts as zone 1.
   */
  ctZone1orOther: flag(),
  /** Airflow reduction for zoning: turning zoning on writes 2, off writes 1. */
  ctZoneAirflowReduction: integer(255),
  /** Circulation selection ("circulation selection"): turning zoning on writes 1, off writes 2. */
  ctCirculationSelection: integer(255),
  /** Airflow requirement. */
  ctCFMrequirement: integer(65535),
  /** Airflow requirements setting. */
  ctCFMrequirements: integer(255),
  /** Whether the airflow requirements are in force. */
  ctCFMrequirementsEnable: integer(255),
  /** Whether the equipment supports airflow requirements. */
  ctCFMrequirementsSupported: integer(255),
};
