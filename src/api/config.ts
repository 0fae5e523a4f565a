import { DOWNLOAD_CANCELLED } from '@/platform/files/types';
import { buildSettings } from '@/platform/settings';

/** One environment for each stage of the two brand lines; a build chooses one of them. */
export const Environment = {
  Development: 0,
  Staging: 1,
  Production: 2,
  OrvikDevelopment: 3,
  OrvikStaging: 4,
  OrvikProduction: 5,
} as const;

const productions: number[] = [Environment.Production, Environment.OrvikProduction];

export const AppConfig = {
  Auth0Config: { clientId: buildSettings.authClientId, domain: buildSettings.authDomain },
  PerformanceChartApiEndpoint: buildSettings.chartEndpoint,
  AnalyticsEnabled: productions.includes(Environment[buildSettings.environment]),
} as const;

export const NetworkRequestTypes = {
  Get: 'GET',
  Post: 'POST',
  Put: 'PUT',
  Delete: 'DELETE',
  Patch: 'PATCH',
} as const;

/** The name of the failure of a download that its caller cancelled. */
export const NetworkErrors = { DownloadCancelled: DOWNLOAD_CANCELLED } as const;
