import { AppConfig } from '@/api/config';
import { getProfileData } from '@/api/organization';
import { AppBrand, getBrandName } from '@/constants/brand';
import { FirebaseEventName } from '@/constants/enumerations';
import { analytics } from '@/platform/analytics';

const { appLaunchTovrel, appLaunchOrvik } = FirebaseEventName;

/** Counts the entry into the app, where a build counts at all. */
export async function reportLaunch(): Promise<void> {
  if (!AppConfig.AnalyticsEnabled) return;
  const email = (await getProfileData()).data?.getProfile?.email;
  const event = getBrandName() === AppBrand.Tovrel ? appLaunchTovrel : appLaunchOrvik;
  if (email) analytics.logEvent(event, { email });
}
