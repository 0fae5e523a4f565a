import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { GetFaqDataQuery } from '@/api/documents/schema.generated';

export type FaqItem = NonNullable<GetFaqDataQuery['getFaqs']>[number];

export type SettingsStack = {
  Settings: undefined;
  CustomizeDashboard: undefined;
  CustomizeCustomerListing: undefined;
  CustomizeLocationDisplayScreen: undefined;
  Profile: undefined;
  HelpScreen: undefined;
  NewsScreen: undefined;
  FaqDetailScreen: { item: FaqItem };
};

export type SettingsScreenProps<Name extends keyof SettingsStack> = NativeStackScreenProps<
  SettingsStack,
  Name
>;
