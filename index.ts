import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';
import { AppConfig } from '@/api/config';
import { RootApp } from '@/app/RootApp';
import { analytics } from '@/platform/analytics';
// Has to hear of the browser's back button before the navigation does.
import '@/platform/backKey';

LogBox.ignoreAllLogs();
if (AppConfig.AnalyticsEnabled) analytics.enableCollection();

registerRootComponent(RootApp);
