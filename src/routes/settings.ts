import type { NavigationProp, RouteProp } from '@react-navigation/native';
import type { FlowParams } from '@/flow';

/** Every editor takes the row by its place in the tables. */
export interface SettingParams extends FlowParams {
  setting: string;
}

export interface SettingScreenProps {
  navigation: NavigationProp<Record<string, SettingParams>>;
  route: RouteProp<Record<string, SettingParams>>;
}
