import type { NativeStackScreenProps } from '@react-navigation/native-stack';

export type SettingsStack = {
  Settings: undefined;
  CustomizeDashboard: undefined;
  CustomizeCustomerListing: undefined;
  CustomizeLocationDisplayScreen: undefined;
  Profile: undefined;
  HelpScreen: undefined;
  NewsScreen: undefined;
  FaqDetailScreen: { id: string };
};

export type SettingsScreenProps<Name extends keyof SettingsStack> = NativeStackScreenProps<
  SettingsStack,
  Name
>;
