import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';
import { AppConfig } from '@/api/config';
import { storedCredentials } from '@/api/storedCredentials';
import { RootApp } from '@/app/RootApp';
import { lockout } from '@/components/maintenance/lockout';
import { analytics } from '@/platform/analytics';
// Has to hear of the browser's back button before the navigation does.
import '@/platform/backKey';
import { fetchTypefaces } from '@/theme';

// The first screen waits for these. An import loads its code when it is first used: that of the screen comes after them.
lockout.ask();
fetchTypefaces();
storedCredentials.readAhead();

LogBox.ignoreAllLogs();
if (AppConfig.AnalyticsEnabled) analytics.enableCollection();

registerRootComponent(RootApp);
