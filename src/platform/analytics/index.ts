import { PostHog } from 'posthog-react-native';
import { buildSettings } from '../settings';
import type { Analytics } from './types';

let client: PostHog | undefined;

export const analytics: Analytics = {
  enableCollection() {
    const { analyticsKey, analyticsHost } = buildSettings;
    if (!analyticsKey) return;
    client ??= new PostHog(analyticsKey, {
      host: analyticsHost,
      captureAppLifecycleEvents: true,
      disableSurveys: true,
      preloadFeatureFlags: false,
    });
  },
  logEvent: (name, details) => client?.capture(name, details),
};
