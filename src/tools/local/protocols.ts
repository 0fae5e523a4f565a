/** The thermostat protocols as the reference data name them. */
export const ThermostatProtocolTypes = {
  All: 'All',
  R33: 'R33',
  Unitary: 'Unitary',
  Q5Q6: 'Q5Q6',
  AXOLITE_24V: 'AXOLITE_24V',
} as const;

/** Their names on the profile screens. Others have none. */
export const RenamedThermostatProtocolMapping: Readonly<Record<string, string | undefined>> = {
  [ThermostatProtocolTypes.R33]: 'single/multi-split (R33)',
  [ThermostatProtocolTypes.Unitary]: 'unitary systems',
  [ThermostatProtocolTypes.Q5Q6]: 'MPX, Ventaro, single/multi-split (Q5/Q6)',
};

/** Whether a user made a profile or the cloud did. */
export const SystemProfileApiType = { custom: 'custom', default: 'default' } as const;
