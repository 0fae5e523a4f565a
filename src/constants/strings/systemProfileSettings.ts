export const SystemProfileSettings = {
  DefaultProfileName: 'Settings',
  AuxHeatLockoutFahrenheit:
    "Aux (electric strip) heat won't run above this outdoor temperature. Must be at least 10°F above heat pump lockout temp.",
  AuxHeatLockoutCelsius:
    "Aux (electric strip) heat won't run above this outdoor temperature. Must be at least 5°C above heat pump lockout temp.",
  HeatPumpLockoutFahrenheit:
    "Heat pump won't run below this outdoor temperature. Must be at least 10°F below aux heat lockout temp.",
  HeatPumpLockoutCelsius:
    "Heat pump won't run below this outdoor temperature. Must be at least 5°C below aux heat lockout temp.",
  BalancePoint:
    'The Heat Pump will run above this outdoor temperature, and the furnace will run below this temperature.',
  AuxHeatSouceHeatPumpLockoutFahrenheit:
    'Lock out HP below this temperature. Must be at least 10°F below aux heat lockout temp.',
  AuxHeatSouceHeatPumpLockoutCelsius:
    'Lock out HP below this temperature. Must be at least 5°C below aux heat lockout temp.',
  AuxHeatSourceAuxHeatLockoutFahrenheit:
    'Locks out AUX heat above this temperature, unless HP is not operational. Must be at least 10°F above heat pump lockout temp.',
  AuxHeatSourceAuxHeatLockoutCelsius:
    'Locks out AUX heat above this temperature, unless HP is not operational. Must be at least 5°C above heat pump lockout temp.',
  AirflowTrimTitle1: 'low speed trim',
  AirflowTrimTitle2: 'intermediate speed trim',
  AirflowTrimTitle3: 'high speed trim',
  TonToffOn:
    'These temperature differentials from the heat setpoint control when aux heater will turn on and off',
  TonToffOff: 'Turn off temperature differential:',
  TonToffFooterFahrenheit: 'Turn off temp must be at least 1°F above turn on temp.',
  TonToffFooterCelsius: 'Turn off temp must be at least 0.5°C above turn on temp.',
  ScheduleFrom: 'from',
  ScheduleTo: 'to',
  SetpointDifferential: 'Heat pump on when difference with setpoint is:',
  defrostBelowTemperature: 'below temperature',
  NotConnected: 'not connected',
  SelectedItemOther: 'other',
  CoolAirflowTrim: 'cool airflow trim',
  CoolProfile: 'cool profile',
  CoolAirflowOnDelay: 'cool airflow on delay',
  CoolAirflowOffDelay: 'cool airflow off delay',
  MaxCompressorRPS: 'max compressor RPS',
  MaxRPSOffset: 'max RPS offset',
  CoolingBoostMode: 'cooling boost mode',
  Profile: 'profile',
  CirculationSelection: 'circulation selection',
  HeatAirflowTrim: 'heat airflow trim',
  HeatAirflowOnDelay: 'heat airflow on delay',
  HeatAirflowOffDelay: 'heat airflow off delay',
  HeatingBoostMode: 'heating boost mode',
  PowerfulHeating: 'powerful heating',
  BackupDefrostHeat: 'backup defrost heat',
  DefrostInterval: 'defrost interval',
  DefrostCompressorDelay: 'defrost compressor delay',
  BalancePointTitle: 'balance point',
  HeatPumpLockout: 'heat pump lockout',
  QuietMode: 'quiet mode',
  HouseSize: 'house size',
  Humidity: 'Humidity',
  SupplementalHeatLockout: 'supplemental heat lockout',
} as const;
