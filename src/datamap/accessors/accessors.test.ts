import { initialDatamap } from '../defaults';
import { Protocol, TemperatureUnit } from '../enumerations';
import { layOver } from '../layer';
import { forEachKey } from '../record';
import * as accessors from '.';
import type { Setting } from '.';

type AnySetting = Setting<unknown>;

const isSetting = (value: object): value is AnySetting =>
  'get' in value && 'set' in value && 'options' in value;

/** Every setting that the package offers, however deep, by its full name. */
function findSettings(container: object, path: string[] = []): [name: string, setting: AnySetting][] {
  return Object.entries(container).flatMap(([name, value]) => {
    if (typeof value !== 'object' || value === null) return [];
    const here = [...path, name];
    return isSetting(value) ? [[here.join('.'), value]] : findSettings(value, here);
  });
}

/** Two terminals, equipment that lets its control be chosen, and the least deadband, which leaves every limit free. */
const thermostat = layOver(initialDatamap, {
  statModel: 'AXOPLUS_CT',
  ctAHRefrigerantType: 'R-32',
  tempDeltaMin: 1,
});

const datamaps = Object.values(TemperatureUnit)
  .filter((units) => typeof units === 'number')
  .flatMap((units) =>
    Object.values(Protocol)
      .filter((protocol) => typeof protocol === 'number')
      .map((equipmentCommunication) => layOver(thermostat, { units, equipmentCommunication })),
  );

const allowed = new Map<string, (value: unknown) => boolean>([
  // Absent from the defaults: only some outdoor units have it.
  ['ctPowerfulHeatingEnable', (value) => value === 0 || value === 1],
]);
forEachKey((key, { type, range, marker }) => {
  const kind = type === 'integer' ? 'number' : type;
  allowed.set(key, (value) => {
    if (typeof value !== 'number') return typeof value === kind;
    if (!range || value === marker) return true;
    return value >= range[0] && value <= range[1];
  });
});

describe.each(findSettings(accessors))('%s', (_name, setting) => {
  it('gives back every option that was set, within the ranges of the record', () => {
    const mistakes: unknown[] = [];
    for (const datamap of datamaps) {
      const { units, equipmentCommunication } = datamap;
      for (const option of setting.options(datamap)) {
        const written = setting.set(datamap, option);
        const readBack = setting.get(layOver(datamap, written));
        const outside = Object.entries(written).filter(([key, value]) => !allowed.get(key)?.(value));
        if (JSON.stringify(readBack) !== JSON.stringify(option) || outside.length > 0) {
          mistakes.push({ units, equipmentCommunication, option, readBack, outside });
        }
      }
    }
    expect(mistakes).toEqual([]);
  });
});
