import { type ConfigPlugin, withGradleProperties, withPodfile } from 'expo/config-plugins';

/**
 * Leaves the push service's part that reads the position out of the apps. The app has no use for it, and with it the
 * App Store wants a reason for reading the position at all times.
 */
export const withoutPushLocation: ConfigPlugin = (config) => {
  const onAndroid = withGradleProperties(config, (mod) => {
    mod.modResults.push({ type: 'property', key: 'onesignal.disableLocation', value: 'true' });
    return mod;
  });
  return withPodfile(onAndroid, (mod) => {
    mod.modResults.contents = `ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'\n${mod.modResults.contents}`;
    return mod;
  });
};
