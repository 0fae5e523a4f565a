import { View } from 'react-native';
import { ActiveBanners } from '@/app/maintenance/ActiveBanners';
import { DueSlides } from '@/app/whatsNew/DueSlides';
import { NotAvailableYet } from '@/components/NotAvailableYet';
import { PageHeader } from '@/components/common/PageHeader';
import { StringConstants } from '@/constants/strings';

export function DashboardScreen() {
  return (
    <View style={{ flex: 1 }}>
      <PageHeader title={StringConstants.NavigationTitle.Dashboard} />
      <ActiveBanners />
      <NotAvailableYet what="The dashboard" />
      <DueSlides />
    </View>
  );
}
