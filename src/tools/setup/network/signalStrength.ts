/** The weakest signal, in dBm, that still has four, three, two and one bar. */
const thresholds = [-67, -70, -80, -90];

/** The bars of a signal, 0 to 4. */
export function getWifiSignalStrength(rssi: number | string): number {
  const strength = parseInt(String(rssi), 10);
  return thresholds.filter((weakest) => strength >= weakest).length;
}
