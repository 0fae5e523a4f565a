import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const intent = (action: string, scheme?: string) => ({
  action: [{ $: { 'android:name': `android.${action}` } }],
  ...(scheme && { data: [{ $: { 'android:scheme': scheme } }] }),
});

/** Since Android 11 an app that asks whether something opens an address hears "no" unless it has named it here. */
export const withVisibleApps: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const [queries = { intent: [] }, ...others] = manifest.queries ?? [];
    const intents = [
      intent('intent.action.VIEW', 'market'),
      intent('settings.WIFI_SETTINGS'),
      intent('settings.LOCATION_SOURCE_SETTINGS'),
    ];
    manifest.queries = [{ ...queries, intent: [...(queries.intent ?? []), ...intents] }, ...others];
    return mod;
  });
