/** Names for the datamap's coded values. The numeric ones also give a value's name: `Mode[4]` is "EmergencyHeat". */

export enum UnitType {
  Reserved = 0,
  Tovrel = 1,
  Quorral = 2,
  GasFurnace = 3,
  AirHandler = 4,
  AirConditioner = 5,
  HeatPump = 6,
  EEV = 7,
  Humidifier = 8,
  Dehumidifier = 9,
  Ventilator = 10,
  AirCleaner = 11,
  ZoneController = 12,
  UnitaryControl = 18,
  TestEquipment = 254,
  NotAvailable = 255,
}

export enum EquipmentStatus {
  Cool = 1,
  Overcool = 2,
  Heat = 3,
  Fan = 4,
  Idle = 5,
  WaitingCool = 6,
  WaitingHeat = 7,
  AuxHumidifier = 8,
  AuxDehumidifier = 9,
}

export enum Mode {
  Off = 0,
  Heat = 1,
  Cool = 2,
  Auto = 3,
  EmergencyHeat = 4,
}

export enum ModeLimit {
  None = 0,
  All = 1,
  Heat = 2,
  Cool = 3,
  Auto = 4,
}

export enum Control {
  Adjust = 0,
  Away = 1,
  Schedule = 2,
}

export enum AirQualityLevel {
  Good = 0,
  Moderate = 1,
  UnhealthySensitiveGroups = 2,
  Unhealthy = 3,
  VeryUnhealthy = 4,
  Hazardous = 5,
}

export enum AirQualitySensorStatus {
  OK = 0,
  Calibrating = 1,
}

export enum WifiStatus {
  Disconnected = 0,
  Connecting = 1,
  Connected = 2,
}

export enum WeatherIcon {
  ChanceFlurries = 'chanceflurries',
  ChanceRain = 'chancerain',
  ChanceSleet = 'chancesleet',
  ChanceSnow = 'chancesnow',
  ChanceThunderstorms = 'chancetstorms',
  Clear = 'clear',
  Cloudy = 'cloudy',
  Flurries = 'flurries',
  Fog = 'fog',
  Hazy = 'hazy',
  MostlyCloudy = 'mostlycloudy',
  MostlySunny = 'mostlysunny',
  PartlyCloudy = 'partlycloudy',
  PartlySunny = 'partlysunny',
  Rain = 'rain',
  Sleet = 'sleet',
  Snow = 'snow',
  Sunny = 'sunny',
  Thunderstorms = 'tstorms',
  Unknown = 'unknown',
  Unavailable = '',
}

export enum Language {
  English = 0,
  Spanish = 1,
  French = 2,
}

export enum TemperatureUnit {
  Fahrenheit = 0,
  Celsius = 1,
}

export enum DeviceNamePreset {
  Other = 0,
  MainRoom = 1,
  Upstairs = 2,
  Downstairs = 3,
  Basement = 4,
  Hallway = 5,
  Bedroom = 6,
  Kitchen = 7,
}

export enum ScreenSaver {
  Off = 0,
  BlankScreen = 1,
  AnalogClock = 2,
  DigitalClock = 3,
}

export enum TimeZone {
  Newfoundland = 'America/St_Johns',
  Atlantic = 'America/Glace_Bay',
  AST = 'America/Blanc-Sablon',
  Eastern = 'America/New_York',
  EST = 'America/Atikokan',
  Central = 'America/Chicago',
  CST = 'America/Regina',
  Mountain = 'America/Denver',
  MST = 'America/Phoenix',
  Pacific = 'America/Los_Angeles',
  Alaska = 'America/Anchorage',
  Aleutian = 'America/Adak',
  Hawaii = 'Pacific/Honolulu',
}

export enum ScheduleOverride {
  Off = 0,
  Adjust = 1,
  Away = 2,
}

export enum ScheduleEventAction {
  SetTemperature = 0,
  TurnOff = 1,
}

export enum DemandResponseState {
  None = 0,
  STDDELTA = 1,
  STDFIXED = 2,
  PRICEDELTA = 3,
  PRICEFIXED = 4,
  PENDING = 5,
}

export enum DemandResponseStatus {
  Inactive = 0,
  StandardOffset = 1,
  StandardFixed = 2,
  PriceOffset = 3,
  PriceFixed = 4,
  Pending = 5,
  PendingPrice = 6,
  PendingPriceOffset = 7,
  PendingPriceFixed = 8,
}

export enum DemandResponseAction {
  TemperatureOffset = 0,
  TemperatureFixed = 1,
  PowerReductionPercent = 2,
}

export enum QuietMode {
  Off = 1,
  On = 2,
  NotAvailable = 255,
}

export enum CirculationMode {
  Off = 0,
  On = 1,
  Schedule = 2,
}

export enum CirculationSpeed {
  Low = 0,
  Medium = 1,
  High = 2,
}

export enum Protocol {
  CT = 0,
  Q5Q6 = 1,
  R33 = 2,
}

export enum TestStatus {
  NeverRun = 0,
  Stopped = 1,
  Running = 2,
  NotAvailable = 255,
}

export enum CommissionStatus {
  Commissioning = 0,
  Commissioned = 1,
  Recommissioning = 2,
}
