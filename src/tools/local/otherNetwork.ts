import type { AlertData } from '@/components/common/alerts/types';

/** A phone that loses a thermostat joins another network by itself, perhaps that of the next thermostat. */
export const otherNetworkAlertData = (accessPoint: string): AlertData => ({
  title: 'Thermostat Not Joined',
  description: `Your phone is on another network. Join ${accessPoint} in its WiFi settings, then try again.`,
  positiveButtonText: 'OK',
});
