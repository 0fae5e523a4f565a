import type { VerifiedEquipment } from '@/constants/jobs';
import { buildSettings } from '@/platform/settings';
import { getSystemTestOptionsList } from './offline/database';
import type { SystemTestOption } from './offline/tables';
import { getValidTonnageOptions } from './tonnageOptions';

jest.mock('./offline/database', () => ({ getSystemTestOptionsList: jest.fn() }));

const option = (id: string, tonnage: number, efficiency_type: string | null) =>
  ({ id, tonnage, type: 'Heat Pump', refrigerant_type: 'R32', efficiency_type }) as SystemTestOption;

const outdoor = {
  type: 'Outdoor',
  name: 'Heat Pump',
  refrigerant_type: 'R32',
  efficiency_type: 'normal',
} as VerifiedEquipment;

beforeEach(() => {
  jest
    .mocked(getSystemTestOptionsList)
    .mockResolvedValue([
      option('4 normal', 4, 'normal'),
      option('5 cchp', 5, 'cchp'),
      option('5 normal', 5, 'normal'),
      { ...option('5 R410A', 5, 'normal'), refrigerant_type: 'R410A' },
    ]);
});

test.each([
  ['an ordinary unit', 5, 'OTHER1', ['5 normal']],
  ['a cold-climate unit of 5 tons', 5, buildSettings.coldClimateModels[0], ['5 cchp']],
  ['a smaller cold-climate unit', 4, buildSettings.coldClimateModels[0], ['4 normal']],
])('the options of %s', async (_unit, equipment_tonnage, prefix = '', ids) => {
  const equipments = [{ ...outdoor, prefix }];
  const options = await getValidTonnageOptions({ equipment_tonnage, equipments });
  expect(options.map(({ id }) => id)).toEqual(ids);
});

test('there are none without an outdoor unit', async () => {
  expect(await getValidTonnageOptions({ equipment_tonnage: 5, equipments: [] })).toEqual([]);
});
