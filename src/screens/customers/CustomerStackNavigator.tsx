import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { NotAvailableYet } from '@/components/NotAvailableYet';
import { PageHeader } from '@/components/common/PageHeader';
import { RouteTitle, Routes } from '@/constants/routes';

const Stack = createNativeStackNavigator<{ CustomerListing: undefined }>();

function CustomerListing() {
  return (
    <View style={{ flex: 1 }}>
      <PageHeader title={RouteTitle.Customers} />
      <NotAvailableYet what="The list of customers" />
    </View>
  );
}

export function CustomerStackNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Routes.CustomerListing} component={CustomerListing} />
    </Stack.Navigator>
  );
}
