import { type RunningCloud, startCloud } from '../../../dev/cloud';
import { buildSettings } from '../settings';
import { places } from '.';

let cloud: RunningCloud;
beforeAll(async () => {
  cloud = await startCloud();
  // The tests' own stand-in for the phone's network reaches nothing.
  Object.assign(globalThis, { fetch: Reflect.get(globalThis, 'originalfetch') });
  Object.assign(buildSettings, {
    placesAddress: `${cloud.url}/places`,
    geocodingAddress: `${cloud.url}/geocode/json?address=`,
    placesKey: 'any',
  });
});
afterAll(() => cloud.close());

test('counties and countries go by the names that the cloud lists them under, whatever the phone speaks', async () => {
  const [suggested] = await places.suggest('1600 smi', ['us']);
  const [located] = await places.locate('1600 Smith St, Houston, Texas 77008');
  for (const place of [located, await places.details(suggested?.id ?? '')]) {
    const names = place?.address_components?.map(({ long_name }) => long_name);
    expect(names).toEqual(expect.arrayContaining(['Harris County', 'United States']));
  }
});
