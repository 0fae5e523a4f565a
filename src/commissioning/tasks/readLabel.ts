/** What a label tells: the thermostat's identifier, or the serial number that the cloud knows it by. */
export type LabelReading = { identifier: string } | { serialNumber: string };

const keys = ['PN: ', 'SN: ', 'ID: '];

/** The box's label holds a part number and then the serial number, each after its key. */
export function readLabel(text: string): LabelReading | undefined {
  if (/QRXS?_/.test(text)) return { identifier: text };
  const values = keys.reduce((rest, key) => rest.replace(key, ''), text);
  const [, serialNumber] = values.trim().split(/\s+/);
  return serialNumber ? { serialNumber } : undefined;
}
