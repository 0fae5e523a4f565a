import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { createElement } from 'react';
import { device } from '@/platform/device';

registerRootComponent(() => createElement(Text, null, device.bundleIdentifier()));
