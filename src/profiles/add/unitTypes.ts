import type { UnitToValueMapping } from '@/constants/thermostats';
import type { FamilyOption } from '@/routes/profiles';

export type EquipmentSide = 'Indoor' | 'Outdoor';

/** The kinds of unit that an unlisted model may be. The indoor ones are those that an R33 thermostat knows. */
const IndoorUnitTypes = [
  'wall-mount unit',
  'four-way ceiling cassette',
  'one-way blow cassette',
  'floor-mount unit',
  'concealed ducted unit',
] as const satisfies (keyof typeof UnitToValueMapping)[];

const OutdoorUnitTypes = ['air conditioner', 'heat pump'] as const;

export const getEquipmentUnitTypes = (side: EquipmentSide): FamilyOption[] =>
  (side === 'Indoor' ? IndoorUnitTypes : OutdoorUnitTypes).map((name, number) => ({
    id: String(number),
    name,
    type: side,
    title: '',
    data: [],
  }));
