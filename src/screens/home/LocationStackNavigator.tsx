import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { NotAvailableYet } from '@/components/NotAvailableYet';
import { PageHeader } from '@/components/common/PageHeader';
import { Routes } from '@/constants/routes';

const Stack = createNativeStackNavigator<{ Locations: undefined }>();

function LocationsScreen() {
  return (
    <View style={{ flex: 1 }}>
      <PageHeader title="Locations" />
      <NotAvailableYet what="The map of locations" />
    </View>
  );
}

export function LocationStackNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Routes.Locations} component={LocationsScreen} />
    </Stack.Navigator>
  );
}
