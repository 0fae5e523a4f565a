import { z } from 'zod';

const environmentNames = [
  'Development',
  'Staging',
  'Production',
  'OrvikDevelopment',
  'OrvikStaging',
  'OrvikProduction',
] as const;

const isKeyless = (environment: string) => environment.endsWith('Development');

const address = z.url({ protocol: /^https?$/ });

const buildSettings = z
  .object({
    SERVALINE_BRAND: z.enum(['Tovrel', 'Orvik']),
    SERVALINE_ENVIRONMENT: z.enum(environmentNames).default('OrvikProduction'),
    SERVALINE_GRAPHQL_ENDPOINT: address,
    SERVALINE_API_KEY: z.string().length(30).optional(),
    SERVALINE_AUTH_CLIENT_ID: z.string().min(1),
    SERVALINE_AUTH_DOMAIN: z.string().min(1),
    SERVALINE_PLACES_KEY: z.string().min(1),
    SERVALINE_PLACES_ADDRESS: address.default('https://maps.googleapis.com/maps/api/place'),
    SERVALINE_GEOCODING_ADDRESS: address,
    SERVALINE_MAPS_KEY: z.string().min(1),
    SERVALINE_PUSH_APP_ID: z.guid(),
    SERVALINE_CHART_ENDPOINT: address,
    SERVALINE_THERMOSTAT_ADDRESS: address,
    SERVALINE_COLD_CLIMATE_MODELS: z
      .string()
      .regex(/^[A-Z0-9]{6}(,[A-Z0-9]{6})*$/, 'model prefixes of six characters, with commas between')
      .transform((prefixes) => prefixes.split(',')),
    SERVALINE_ACCESS_POINT_PASSWORD: z.string().regex(/^\d{9}$/, 'nine decimal digits'),
    SERVALINE_ANALYTICS_KEY: z.string().min(1).optional(),
    SERVALINE_ANALYTICS_HOST: address.optional(),
  })
  .superRefine((settings, context) => {
    if (!isKeyless(settings.SERVALINE_ENVIRONMENT) && !settings.SERVALINE_API_KEY) {
      context.addIssue({
        code: 'custom',
        path: ['SERVALINE_API_KEY'],
        message: 'is needed by this environment',
      });
    }
  })
  .transform((settings) => ({
    brand: settings.SERVALINE_BRAND,
    environment: settings.SERVALINE_ENVIRONMENT,
    graphqlEndpoint: settings.SERVALINE_GRAPHQL_ENDPOINT,
    apiKey: isKeyless(settings.SERVALINE_ENVIRONMENT) ? undefined : settings.SERVALINE_API_KEY,
    authClientId: settings.SERVALINE_AUTH_CLIENT_ID,
    authDomain: settings.SERVALINE_AUTH_DOMAIN,
    placesKey: settings.SERVALINE_PLACES_KEY,
    placesAddress: settings.SERVALINE_PLACES_ADDRESS,
    geocodingAddress: settings.SERVALINE_GEOCODING_ADDRESS,
    mapsKey: settings.SERVALINE_MAPS_KEY,
    pushAppId: settings.SERVALINE_PUSH_APP_ID,
    chartEndpoint: settings.SERVALINE_CHART_ENDPOINT,
    thermostatAddress: settings.SERVALINE_THERMOSTAT_ADDRESS,
    coldClimateModels: settings.SERVALINE_COLD_CLIMATE_MODELS,
    accessPointPassword: settings.SERVALINE_ACCESS_POINT_PASSWORD,
    analyticsKey: settings.SERVALINE_ANALYTICS_KEY,
    analyticsHost: settings.SERVALINE_ANALYTICS_HOST,
  }));

export type BuildSettings = z.infer<typeof buildSettings>;

/** Reads the settings of a build; a missing or malformed one fails with its name, never with its value. */
export function readBuildSettings(environment: Record<string, string | undefined>): BuildSettings {
  const result = buildSettings.safeParse(environment);
  if (result.success) return result.data;
  const problems = result.error.issues.map((issue) => {
    const name = String(issue.path[0]);
    return environment[name] === undefined ? `${name} is missing` : `${name} is malformed (${issue.message})`;
  });
  throw new Error(`The build settings are not complete:\n  ${problems.join('\n  ')}\nSee .env.example.`);
}
