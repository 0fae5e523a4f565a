/** One thermostat for each protocol, where it differs from the record's defaults. */
export const models = {
  R33: { statModel: 'AXOLITE_R33', statFirmware: '3.2.20', equipmentCommunication: 2 },
  Q5Q6: { statModel: 'AXOLITE_Q5Q6', statFirmware: '2.9.5', equipmentCommunication: 1 },
  Unitary: { statModel: 'AXOPLUS', statFirmware: '3.1.0.12', equipmentCommunication: 0 },
  '24V': { statModel: 'AXOLITE_24V', statFirmware: '2.4.9', equipmentCommunication: 0 },
} as const;

export type ModelName = keyof typeof models;
