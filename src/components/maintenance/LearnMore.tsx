import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { StringConstants } from '@/constants/strings';
import { MaintenanceDetails } from './MaintenanceDetails';
import type { PopupContent } from './notices';

export interface LearnMoreParams {
  severity: string;
  popupContent: PopupContent | null;
  endDate: string;
}

/** The page that a banner's link opens. */
export function LearnMore({
  navigation,
  route,
}: NativeStackScreenProps<{ LearnMore: LearnMoreParams }, 'LearnMore'>) {
  const { severity, popupContent, endDate } = route.params;
  return (
    <View style={{ flex: 1 }}>
      <NewNavBar Title={StringConstants.Banner.Modal.Title} isModalScreen navigation={navigation} />
      <MaintenanceDetails {...popupContent} severity={severity} endDate={endDate} />
    </View>
  );
}
