import { initialCountryValue } from '@/constants/jobs';
import type { Job } from '@/store/jobRecords';
import { haversineDistanceBetweenLoc } from '@/utils/distance';
import {
  getCanadianPoints,
  getClimateZoneSettings,
  getCounties,
  findEquipmentModel,
} from '../offline/referenceLookups';
import type { ClimateZone } from '../offline/tables';

/** In miles. */
const REACH = 50;

type Place = Pick<Job, 'country' | 'county' | 'latitude' | 'longitude'>;

/** In the United States the county says it, elsewhere the first known point in reach. */
function climateZoneOf({ country, county, latitude, longitude }: Place): string | undefined {
  if (!country) return undefined;
  if (country.name === initialCountryValue.name) {
    return county ? getCounties(county)[0]?.climate_zone : undefined;
  }
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return undefined;
  return getCanadianPoints().find(
    (point) =>
      haversineDistanceBetweenLoc(latitude, longitude, Number(point.latitude), Number(point.longitude)) <=
      REACH,
  )?.climate_zone;
}

/** What the cloud recommends for an outdoor unit in the climate of a place, if anything. */
export function findClimateOptimizedProfile(
  place: Place,
  equipment: readonly { id?: string; name: string; type: string }[] | null,
): ClimateZone | undefined {
  try {
    const zone = climateZoneOf(place);
    const outdoor = equipment?.find(({ type }) => type === 'Outdoor');
    const family = outdoor && findEquipmentModel(outdoor.id);
    if (!zone || !outdoor || !family?.operating_model) return undefined;
    return getClimateZoneSettings(zone, outdoor.name, family.operating_model).find(
      ({ refrigerant_type }) => (refrigerant_type ?? null) === (family.refrigerant_type ?? null),
    );
  } catch {
    return undefined;
  }
}
