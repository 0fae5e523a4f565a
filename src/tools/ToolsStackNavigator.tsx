import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { NotAvailableYet } from '@/components/NotAvailableYet';
import { PageHeader } from '@/components/common/PageHeader';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';

const Stack = createNativeStackNavigator<{ ToolsScreen: undefined }>();

function ToolsScreen() {
  return (
    <View style={{ flex: 1 }}>
      <PageHeader title={StringConstants.NavigationTitle.Tools} />
      <NotAvailableYet what="Setting up thermostats" />
    </View>
  );
}

export function ToolsStackNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Routes.Tools} component={ToolsScreen} />
    </Stack.Navigator>
  );
}
