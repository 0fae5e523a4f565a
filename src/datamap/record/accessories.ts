import { flag, integer } from './definition';

/** Humidifier, dehumidifier, filters, UV bulbs and the air-quality sensor. */
export const accessories = {
  /** Aux terminal that the humidifier is wired to, 0 not connected ("connected" and "connection" settings). */
  ctHumidifierConnection: integer(0),
  /** How the humidifier is controlled ("control"). */
  ctHumidifierControl: integer(2),
  /** Fan speed while humidifying ("fan speed"), shown as a percentage. */
  ctHumidifierFanSpeed: integer(200),
  /** Number of humidifier pads ("number of pads"). */
  ctHumidifierNumPads: integer(0),
  /** Aux terminal that the dehumidifier is wired to, 0 not connected ("connected" and "connection"). */
  ctDehumidifierConnection: integer(0),
  /** How the dehumidifier is controlled ("control"). */
  ctDehumidifierControl: integer(3),
  /** Fan speed while dehumidifying ("fan speed"), shown as a percentage. */
  ctDehumidifierFanSpeed: integer(200),
  /** Number of media filters ("media filters"; the profile editor offers 0, 1 and 2). */
  NumMediafilters: integer(1, [0, 2]),
  /** Number of electronic filters ("electronic filters"; the profile editor offers 0, 1 and 2). */
  NumElectronicfilters: integer(0, [0, 2]),
  /** Number of HEPA filters ("HEPA filters"). */
  NumHEPAfilters: integer(0),
  /** Number of UV bulbs ("UV bulbs"). */
  NumUVBulbs: integer(0),
  /** Whether an indoor-air-quality sensor is installed ("air quality sensor"). */
  ctIAQsensorExists: flag(),
  /** Whether the aux humidifier output is on. */
  AuxHumidifierStatus: flag(),
  /** Whether the aux dehumidifier output is on. */
  AuxDehumidifierStatus: flag(),
  /** Whether the aux ventilator output is on. */
  AuxVentilatorStatus: flag(),
  /** Whether the aux heater output is on. */
  AuxHeaterStatus: flag(),
};
