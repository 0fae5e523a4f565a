import { flag, integer, looseFlag, readOnly, text } from './definition';

/** The thermostat itself: identity, name, language, clock and display. */
export const device = {
  /**
   * Model identifier of the thermostat. The app tests it against "AXOLITE" (as a beginning), "AXOPLUS" and
   * "AXOTOUCH" to choose the thermostat user interface and its feature checks, against a beginning "AXOPLUS"
   * for the number of aux terminals (two, else one), and against "MINI" for the number of schedule events a
   * day (four, else six). A profile generated for a thermostat keeps the thermostat's own value.
   */
  statModel: text(),
  /**
   * Firmware version of the thermostat, dotted decimal numbers. The access-point setup keeps only the first
   * three parts of a longer version; the remote-control view chooses the page build by version range.
   */
  statFirmware: text(),
  /** Type text of the thermostat. */
  statType: text(),
  /**
   * Brand code of the thermostat, two letters (for example "HN"). A profile generated for a thermostat keeps
   * the thermostat's own value.
   */
  statBrand: text('HN'),
  /**
   * Commissioning state: 0 commissioning (the thermostat shows its installer view), 1 commissioned
   * (homeowner view), 2 recommissioning. Generated profiles and the quiet-mode screen set 0; the
   * remote-control screen switches between 0 and 1; the access-point setup treats 1 as commissioned.
   */
  commissionStatus: integer(0, [0, 2]),
  /** Whether the personalization step of commissioning is done on the thermostat: 0 no, 1 yes. */
  commissionPersonalization: integer(0, [0, 1]),
  /** Whether the communication step of commissioning is done: 0 no, 1 yes. */
  commissionCommunication: integer(0, [0, 1]),
  /** Whether the equipment step of commissioning is done: 0 no, 1 yes. */
  commissionEquipment: integer(0, [0, 1]),
  /** Whether the optimization step of commissioning is done: 0 no, 1 yes. */
  commissionOptimization: integer(0, [0, 1]),
  /** Whether the preferences step of commissioning is done: 0 no, 1 yes. */
  commissionPreferences: integer(0, [0, 1]),
  /**
   * With CT equipment (`equipmentCommunication` 0): whether the equipment settings are ready to be read. The
   * equipment search reads the equipment only when it is true or when the thermostat is the secondary on a
   * zone board (`ctZoneBoardExists` set and `ctZone1orOther` true).
   */
  equipmentSettingsReady: flag(true),
  /** Choice of the thermostat's main screen. */
  ctMainScreenSelection: integer(0),
  /** Large font on the thermostat's screen (the "use large font" display setting). */
  ctFontSize: flag(),
  /** Brightness level of the light bar. */
  lightBarBrightness: integer(2),
  /** Whether the thermostat shows a clock. */
  ClockDisplayEnable: flag(),
  /**
   * Whether the homeowner may change quiet mode at the thermostat (the quiet-mode screen's "allow homeonwer
   * changes" switch).
   */
  ctQuietModeHODisplayEnable: flag(true),
  /** Whether proximity detection is on. */
  proximityEnabled: flag(),
  /** Whether the thermostat runs in commercial mode. */
  commercialMode: flag(),
  /** Whether the thermostat has shown its tip about Wi-Fi. */
  tipWifiShown: flag(),
  /** Whether the thermostat has shown its tip about the account. */
  tipAccountShown: flag(),
  /** Whether the thermostat has shown its tip about geofencing. */
  tipGeofencingShown: flag(),
  /** Whether the thermostat has shown its tip about the schedule. */
  tipScheduleShown: flag(),
  /** Whether the thermostat has shown its tip about auto mode. */
  tipAutoModeShown: flag(),
  /** Whether the thermostat has shown its tip about air circulation. */
  tipAirCirculationShown: flag(),
  /**
   * Whether humidification is allowed. The humidity section files its "disable humidification" switch under
   * this key.
   */
  humEnable: flag(true),
  /** Whether dehumidification is allowed. */
  dehumEnable: flag(true),
  /** Control identifier of the thermostat on the bus. */
  ctStatControlID: integer(0),
  /** Unit type of the thermostat on the bus, a `UnitType` value; 255 none. */
  ctStatUnitType: integer(255),
  /** Version of the thermostat's CT software, as raw characters. */
  ctStatCTSoftwareVersion: text(),
  /** Version of the thermostat's operating software. */
  ctStatOSSoftwareVersion: text(),
  /** Version of the thermostat's user-interface software. */
  ctStatUISoftwareVersion: text(),
  /** Model number of the thermostat, 15 characters. */
  ctStatModelNoCharacter1_15: text(),
  /** Serial number of the thermostat, 15 characters. */
  ctStatSerialNoCharacter1_15: text(),
  /** Balance point that the thermostat reports to the equipment. */
  ctStatBalancePoint: integer(0),
  /** Differential for the high heating stage. */
  ctStatHighStageHeatDifferential: integer(0),
  /** Timer for the high heating stage. */
  ctStatHighStageHeatTimer: integer(0),
  /** Critical fault code raised inside the thermostat; 0 and 255 none. */
  ctStatCriticalFault: integer(255),
  /** Minor fault code raised inside the thermostat; 0 and 255 none. */
  ctStatMinorFault: integer(255),
  /**
   * Name of the thermostat: 0 other, 1 main room, 2 upstairs, 3 downstairs, 4 basement, 5 hallway, 6
   * bedroom, 7 kitchen; with 0 the name is `deviceNameCustom`.
   */
  deviceName: integer(1, [0, 7]),
  /** Name typed by the user, used when `deviceName` is 0. */
  deviceNameCustom: text('Other', 32),
  /** Display language: 0 English, 1 Spanish, 2 French. */
  language: integer(0, [0, 2]),
  /**
   * Temperature unit of the whole system: 0 Fahrenheit, 1 Celsius. Stored temperatures stay Celsius either
   * way.
   */
  units: integer(0, [0, 1]),
  /** Clock shown in 24-hour form (true) or 12-hour form (false). */
  systemTime24: flag(),
  /**
   * Time zone of the location, an IANA zone name such as "America/Chicago"; set by the cloud platform when
   * the thermostat is linked to a homeowner account.
   */
  timeZone: text('America/Los_Angeles', 50),
  /** Backlight brightness now, percent; the thermostat lowers it to dim or switch off the display. */
  displayBrightness: integer(90, [0, 100]),
  /** Backlight brightness chosen by the user for the fully lit display, percent. */
  displayDefaultBrightness: integer(90, [0, 100]),
  /** Screen saver: 0 off, 1 blank screen, 2 analog clock, 3 digital clock. */
  screenSaverMode: integer(0, [0, 3]),
  /** Code of up to four digits that locks the thermostat's display, set by the user on the thermostat. */
  displayLockPIN: integer(0, [0, 9999]),
  /**
   * Tick sounds while the dial of a magnetic-encoder thermostat turns; not used by the rotary-encoder model.
   */
  soundEnabled: flag(),
  /** Night mode: the display and the light bar go dark between `nightModeStart` and `nightModeStop`. */
  nightModeEnabled: flag(),
  /** Night mode is in force now (enabled and the clock inside the window); set by the thermostat. */
  nightModeActive: readOnly(flag()),
  /** The light bar may light during night mode; not offered to the user. */
  nightModeLightBarAllowed: flag(),
  /** Start of night mode, 15-minute slot of the day (88 is 22:00). */
  nightModeStart: integer(88, [0, 95]),
  /** End of night mode, 15-minute slot of the day (28 is 07:00). */
  nightModeStop: integer(28, [0, 95]),
  /** The LED light bar is used. */
  lightBarEnabled: looseFlag(false),
};
